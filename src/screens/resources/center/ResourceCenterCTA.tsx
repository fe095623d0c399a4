import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { SectionHeading } from '@/design/SectionHeading';
import { TableDivider, type TableDividerKind } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme, type ColorToken } from '@/design/theme';
import { ResourcePicture, type PictureSource } from '../parts/ResourcePicture';

type ResourceCenterCTAProps = {
  image: PictureSource;
  title: string;
  body: string;
  buttonTitle: string;
  onPress: () => void;
  /** The colour of this block. */
  waveBackgroundColor: ColorToken;
  /** The colour of the block above. */
  tintColor: ColorToken;
  divider: TableDividerKind;
  customAccessibilityLabel?: string;
};

/** A block that opens a part of the resources. */
export const ResourceCenterCTA = ({ image, title, body, buttonTitle, onPress, ...look }: ResourceCenterCTAProps) => {
  const { waveBackgroundColor, tintColor, divider } = look;
  const hangs = divider === 'wave2'; // this shape belongs to the block above
  return (
    <View style={styles.joined}>
      <TableDivider
        divider={divider}
        tintColor={hangs ? tintColor : waveBackgroundColor}
        waveBackgroundColor={hangs ? waveBackgroundColor : tintColor}
      />
      <View style={[styles.block, !hangs && styles.joined, { backgroundColor: theme[waveBackgroundColor] }]}>
        <ResourcePicture source={image} style={styles.picture} />
        <SectionHeading>{title}</SectionHeading>
        <Text size={3} style={styles.body}>
          {body}
        </Text>
        <Button
          buttonText={buttonTitle}
          buttonType="Shadow"
          buttonSize="Small"
          buttonBackgroundColor={waveBackgroundColor}
          aria-label={look.customAccessibilityLabel ?? buttonTitle}
          onPress={onPress}
          style={styles.button}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  joined: { marginTop: -1 }, // otherwise some phones show a hairline between the blocks
  block: {
    gap: theme.sizeSpacer3,
    paddingTop: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer5,
  },
  picture: { width: '100%', aspectRatio: 1.55, marginBottom: theme.sizeSpacer2, borderRadius: 4 },
  body: { lineHeight: 26 },
  button: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer2 },
});
