import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { TableDivider } from './TableDivider';
import { Text } from './Text';
import { theme } from './theme';

type Props = {
  ref?: Ref<View>;
  title: string;
  accessibilityHint?: string;
  text?: string;
  /** Marks the text as mandatory. */
  star?: boolean;
  /** Small print below the text. */
  disclaimer?: string;
  titleFontSize?: number;
  titleLineHeight?: number;
  titleMarginTop?: number;
};

/** The head of a form screen. Its wave joins the fields below. */
export const AuthTop = ({
  ref,
  title,
  accessibilityHint,
  text,
  star,
  disclaimer,
  titleFontSize = 7,
  titleLineHeight: lineHeight = theme.componentAuthTopTitleLineHeight,
  titleMarginTop: marginTop,
}: Props) => (
  <View ref={ref} style={styles.container}>
    <Text
      role="heading"
      aria-level={1}
      accessibilityHint={accessibilityHint}
      size={titleFontSize}
      bold
      style={[styles.title, { lineHeight, marginTop }]}
    >
      {title}
    </Text>
    {(text || disclaimer) && (
      <View accessible aria-label={text && star ? `${text} mandatory` : (text ?? '')}>
        {text && (
          <Text size={3} style={styles.text}>
            {text}
            {star && <Text style={styles.star}>{'\u00a0*'}</Text>}
          </Text>
        )}
        {disclaimer && (
          <Text size={1} style={[styles.text, styles.disclaimer]}>
            {disclaimer}
          </Text>
        )}
      </View>
    )}
    <View style={styles.gap} />
    <TableDivider
      divider="wave"
      tintColor="colorBackgroundHighPeachTint"
      waveBackgroundColor="colorBackgroundPageCreamLite"
    />
  </View>
);

const styles = StyleSheet.create({
  container: {
    marginTop: theme.componentAuthTopContainerMarginTop,
    paddingTop: theme.componentAuthTopContainerPaddingTop,
    backgroundColor: theme.componentAuthTopContainerBackgroundColor,
  },
  title: { paddingHorizontal: theme.componentAuthTopTitlePaddingHorizontal, color: theme.componentAuthTopTitleColor },
  text: {
    marginTop: theme.componentAuthTopTextMarginTop,
    paddingHorizontal: theme.componentAuthTopTextPaddingHorizontal,
    lineHeight: theme.componentAuthTopTextLineHeight,
    color: theme.componentAuthTopTextColor,
  },
  star: { fontSize: theme.componentTextFontSize3, color: theme.colorForegroundScarlet },
  disclaimer: { color: theme.colorForegroundSlate },
  gap: { height: theme.componentAuthTopPadding },
});
