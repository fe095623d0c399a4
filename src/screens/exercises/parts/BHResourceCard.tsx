import { StyleSheet, View } from 'react-native';
import { Card } from '@/design/Card';
import { AssetPNG } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme, type ColorToken } from '@/design/theme';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { ExerciseTag } from './ExerciseTag';

type Props = TouchableProps & {
  borderColor: ColorToken;
  title: string;
  tile_img: { svg: string; width: number; height: number };
  tag: string;
};

/** A card for an exercise among other resources. */
export const BHResourceCard = ({ borderColor, title, tile_img, tag, ...rest }: Props) => (
  <Touchable role="button" activeOpacity={0.8} {...rest}>
    <Card cardBorderColor={borderColor} style={styles.card}>
      <View style={styles.tag}>
        <ExerciseTag text={tag} />
      </View>
      <Text size={5} bold style={styles.title}>
        {title}
      </Text>
      <AssetPNG name={tile_img.svg} width={tile_img.width} height={tile_img.height} />
    </Card>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: 190,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: theme.sizeSpacer4,
    paddingRight: 8,
  },
  tag: { position: 'absolute', top: 12, left: 12 },
  title: { maxWidth: 150, marginTop: 32 },
});
