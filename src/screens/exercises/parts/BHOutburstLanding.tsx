import { StyleSheet, View } from 'react-native';
import { formatCount } from '@/base/formatCount';
import type { EIcon } from '@/design/assets';
import { AssetPNG, Icon } from '@/design/Icon';
import { italics } from '@/design/Text';
import { BodyF3, BodyF4, HeaderF8 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { ExerciseTag } from './ExerciseTag';

type Props = {
  image?: EIcon;
  tag?: string;
  title?: string;
  /** While it is absent, the page keeps room for it. */
  numberOfUsers?: number;
  /** What members log with the exercise, such as "reactions". */
  type?: string;
  description?: string;
};

/** The head of an exercise's first screen. */
export const BHOutburstLanding = ({ image, tag, title, numberOfUsers, type, description }: Props) => (
  <View>
    <View style={styles.picture}>
      {image && <AssetPNG name={image} width="100%" height="100%" resizeMode="contain" />}
    </View>
    <View style={styles.content}>
      {tag ? <ExerciseTag text={tag} /> : null}
      <HeaderF8>{title}</HeaderF8>
      {type && numberOfUsers !== 0 && (
        <View style={styles.members}>
          {numberOfUsers && (
            <>
              <View style={styles.badge}>
                <Icon icon_style="profile_tab_filled" width={12} height={12} tint={theme.colorStaticCreamLite} />
              </View>
              <BodyF3 style={styles.count}>
                {formatCount(numberOfUsers).toUpperCase()} members are logging {type}
              </BodyF3>
            </>
          )}
        </View>
      )}
      <BodyF4>{description}</BodyF4>
    </View>
  </View>
);

const styles = StyleSheet.create({
  picture: { height: 250 },
  content: { gap: theme.sizeSpacer3, paddingTop: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer5 },
  members: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer2, minHeight: 26 },
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorForegroundSlate,
  },
  count: { ...italics, flexShrink: 1, color: theme.colorForegroundSlate },
});
