import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { Icon } from '@/design/Icon';
import { theme, type ColorToken } from '@/design/theme';

type Props = { image?: EIcon; methodBackgroundColor: ColorToken };

const HEIGHT = 250;

export const BHMethodGraphic = ({ image, methodBackgroundColor }: Props) => (
  <View style={[styles.band, { backgroundColor: theme[methodBackgroundColor] }]}>
    {image && <Icon icon_style={image} width={HEIGHT} height={HEIGHT} />}
  </View>
);

const styles = StyleSheet.create({ band: { height: HEIGHT, alignSelf: 'stretch', alignItems: 'center' } });
