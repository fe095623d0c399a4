import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { formatDay } from '@/data/survey/timestamp';
import type { EIcon } from '@/design/assets';
import { boxShadow } from '@/design/boxShadow';
import { Button } from '@/design/Button';
import { AssetPNG } from '@/design/Icon';
import { Opener } from '@/design/Opener';
import { BodyF5 } from '@/design/textStyles';
import { boldItalics, Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { ExerciseTag } from './ExerciseTag';

type Props = {
  tagText: string;
  title: string;
  image: EIcon | (string & {});
  onPress: () => void;
  /** If set, the card shows this date instead of the tag, and a button to do the exercise again. */
  lastUsedDate?: Date;
  buttonText?: string;
  onButtonPress?: () => void;
  loading?: boolean;
};

export const BHModuleCard = ({
  tagText,
  title,
  image,
  onPress,
  lastUsedDate,
  buttonText = '',
  onButtonPress,
  loading,
}: Props) => (
  <Opener hasButtons={!!lastUsedDate} onPress={onPress} style={[styles.card, lastUsedDate && styles.used]}>
    <View style={styles.content}>
      {lastUsedDate ? (
        <Text style={styles.date}>Last use: {formatDay(lastUsedDate)}</Text>
      ) : (
        <ExerciseTag text={tagText} />
      )}
      <Opener onPress={lastUsedDate && onPress}>
        <BodyF5 style={styles.title}>{title}</BodyF5>
      </Opener>
      {lastUsedDate && (
        <View style={styles.row}>
          <Button
            buttonText={buttonText}
            buttonSize="Small"
            buttonBackgroundColor="colorForegroundPeach"
            onPress={onButtonPress}
            style={styles.button}
          />
          {loading && <ActivityIndicator size="small" color={theme.colorStaticDarkblue} />}
        </View>
      )}
    </View>
    <AssetPNG name={image} width={112} height={156} aria-label={`Art for ${title}`} style={styles.art} />
  </Opener>
);

const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 170,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderRadius: 4,
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(
      4,
      4,
      theme.componentButton2StyleShadowBoxShadowRadius,
      theme.componentButton2StyleShadowBoxShadowColor,
      0.05,
    ),
  },
  used: { minHeight: 220 },
  content: { flexShrink: 1, paddingVertical: theme.sizeSpacer5, paddingLeft: theme.sizeSpacer5 },
  date: { ...boldItalics, fontSize: 14, lineHeight: 22 },
  title: { maxWidth: 180, marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 20 },
  button: { paddingVertical: 6 },
  art: { alignSelf: 'flex-end', marginTop: 16 },
});
