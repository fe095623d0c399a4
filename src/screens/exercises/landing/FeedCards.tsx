import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CardFooter } from '@/cards/post/CardParts';
import type { TBHTip } from '@/data/tip/tipMapper';
import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
import { darken } from '@/base/darken';
import { AssetPNG } from '@/design/Icon';
import { sideBySide } from '@/design/layout';
import { Opener } from '@/design/Opener';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { BodyF3, BodyF4 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { RemotePicture } from '@/platform/RemotePicture';
import { BHTipCard } from '../parts/BHTipCard';
import { tipMapper } from '../parts/tipCardMapper';

const MAX_TIPS = 3;

/** The latest saved tips. */
export function BHTipCarousel({ tips, onPress }: { tips: TBHTip[]; onPress: () => void }) {
  const { navigate } = useMergeNavigation();
  return (
    <>
      <View style={styles.top}>
        <BodyF4 role="heading">Saved tips</BodyF4>
        <Button buttonText="See all" buttonType="Outline" buttonSize="Small" onPress={onPress} />
      </View>
      <ScrollView
        {...sideBySide}
        tabIndex={0} // lets the arrow keys scroll it
        contentContainerStyle={styles.tips}
      >
        {tips.slice(0, MAX_TIPS).map((tip) => (
          <View key={tip.id} style={styles.tip}>
            <BHTipCard isCarousel tip={tipMapper(tip)} onPress={() => navigate('SavedTips')} />
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const CardButton = ({ text, ...rest }: { text: string; role?: 'link'; onPress: () => void }) => (
  <Button
    {...rest}
    accessibilityHint={text}
    buttonText={text}
    buttonType="Shadow"
    buttonSize="Small"
    buttonBackgroundColor="colorBackgroundPageWhite"
    style={styles.button}
  />
);

type GroupProps = {
  buttonText: string;
  /** A colour value. */
  color: string;
  groupName: string;
  /** The address of an SVG. */
  imageUrl: string;
  numMembers: number;
  onCardPress: () => void;
  onButtonPress: () => void;
};

/** A group to talk about the exercises in. */
export const GroupCardComponent = memo(function GroupCardComponent({
  buttonText,
  color,
  groupName,
  imageUrl,
  numMembers,
  onCardPress,
  onButtonPress,
}: GroupProps) {
  return (
    <Opener hasButtons onPress={onCardPress}>
      <Card cardBackgroundColor={color} cardBorderColor="componentCardWrapperBorderColorAlt" style={styles.group}>
        <View style={styles.waves}>
          <AssetPNG name="wavy_backpack_large" width="100%" height={96} resizeMode="cover" tint={darken(color, 10)} />
        </View>
        <SvgUri uri={imageUrl} width={240} height={120} style={styles.picture} />
        <View style={styles.groupText}>
          <Opener accessibilityHint={`Link to ${groupName}`} onPress={onCardPress}>
            <Text role="heading" size={5} bold numberOfLines={4}>
              {groupName}
            </Text>
          </Opener>
          <Text size={1}>{numMembers} Members</Text>
        </View>
        <CardFooter>
          <CardButton role="link" text={buttonText} onPress={onButtonPress} />
        </CardFooter>
      </Card>
    </Opener>
  );
});

type HabitProps = {
  buttonText: string;
  contentDescription: string;
  contentTitle: string;
  /** By default the app's own picture. */
  imageUrl?: string;
  onCardPress?: () => void;
  onButtonPress: () => void;
  /** Shown above the card. */
  title?: string;
};

/** Announces a future exercise. */
export const HabitBuilderComponent = memo(function HabitBuilderComponent({
  buttonText,
  contentDescription,
  contentTitle,
  imageUrl,
  onCardPress,
  onButtonPress,
  title,
}: HabitProps) {
  return (
    <Opener hasButtons onPress={onCardPress} style={styles.habit}>
      {title && (
        <Text role="heading" size={5} bold numberOfLines={2}>
          {title}
        </Text>
      )}
      <Card
        cardBackgroundColor="colorBackgroundLowScarletLite"
        cardBorderColor="colorForegroundScarletTint"
        style={styles.habitCard}
      >
        <View style={styles.habitRoom}>
          <View style={styles.habitPicture}>
            {imageUrl ? (
              <RemotePicture source={imageUrl} contentFit="contain" style={styles.fill} />
            ) : (
              <AssetPNG name="habit_builder" width="100%" height="100%" />
            )}
          </View>
        </View>
        <Opener accessibilityHint="Link to the Habit Builder page" onPress={onCardPress}>
          <Text role="heading" size={5} bold numberOfLines={2}>
            {contentTitle}
          </Text>
        </Opener>
        <BodyF3 style={styles.habitText}>{contentDescription}</BodyF3>
        <CardButton text={buttonText} onPress={onButtonPress} />
      </Card>
    </Opener>
  );
});

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 20 },
  tips: { gap: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer4 },
  tip: { width: 272, paddingBottom: 4 },
  group: { minHeight: 240, overflow: 'hidden' },
  waves: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  picture: { position: 'absolute', right: 0, bottom: 0 },
  groupText: { flex: 1, gap: 8, padding: theme.sizeSpacer4 },
  button: { alignSelf: 'flex-start' },
  habit: { gap: 20 },
  habitCard: { marginTop: 20, paddingHorizontal: 32, paddingBottom: 32 },
  habitRoom: { marginVertical: -20 }, // not on the picture: phones would add it to the width
  habitPicture: { aspectRatio: 1 },
  fill: { flex: 1 },
  habitText: { marginTop: 12, marginBottom: 20 },
});
