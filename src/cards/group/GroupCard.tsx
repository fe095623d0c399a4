/*
 * Draws a group as a tile that opens the group's screen, with a button over it that joins or
 * leaves. `useGroupCard` reads membership by the group's id and picks the handlers, and the
 * component draws what it returns. Since membership comes from that hook and not from the `group`
 * prop, the button changes even when the parent passes the same object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { darken } from '@/base/darken';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { useAmISubscribed } from '@/data/group/useAmISubscribed';
import { AssetPNG } from '@/design/Icon';
import { Button } from '@/design/Button';
import { Card } from '@/design/Card';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useMergeNavigation } from '@/navigation/hooks';
import { useCatchSecondTap } from '@/platform/overlay';
import { useSubscribeGroup } from './useSubscribeGroup';

/** `texturePattern`: an icon drawn over the bottom of the card. */
export type GroupOfCard = MinimalGroup & { texturePattern?: string };

function useGroupCard(group: GroupOfCard) {
  const { id } = group;
  const { navigate } = useMergeNavigation();
  // The card uses the loading flag for leaving alone, so a join shows no loading state on the
  // button.
  const { onSubscribe, onUnsubscribe, unSubLoading } = useSubscribeGroup();
  const joined = useAmISubscribed(id);
  // The button changes its meaning in place when `joined` flips: a second tap meant for Join would
  // call `onUnsubscribe`.
  useCatchSecondTap(joined);
  return {
    joined,
    unSubLoading,
    /** If it fails, the button goes back to the true state. */
    onPress: () => void (joined ? onUnsubscribe(id) : onSubscribe(group)).catch(() => {}),
    onCardPress: () => navigate('GroupScreen', { groupId: id }),
  };
}

/**
 * A custom comparison decides about props alone. Changes inside the hooks, such as membership or
 * the loading flag, still draw the card again.
 */
export const GroupCard = memo(
  function GroupCard({ group }: { group: GroupOfCard }) {
    const { joined, unSubLoading, onPress, onCardPress } = useGroupCard(group);
    const { name, num_members, color, tile_img, texturePattern = 'round_backpack_pattern' } = group;
    // An empty color falls back to ochre too, which `??` wouldn't do. The button gets the same
    // background as the card.
    const background = color || theme.componentCardWrapperBackgroundColorOchre;
    return (
      <Card
        cardBackgroundColor={background}
        cardBorderColor="componentCardWrapperBorderColorAlt"
        cardIsFullHeight
        style={styles.card}
      >
        <Touchable role="button" onPress={onCardPress} activeOpacity={0.8} style={styles.tile}>
          <Texture name={texturePattern} tint={darken(color, 10)} />
          <View style={styles.picture}>
            <SvgUri uri={tile_img} width="100%" height="100%" preserveAspectRatio="xMidYMax meet" />
          </View>
          <Text size={5} bold numberOfLines={4} style={styles.name}>
            {name}
          </Text>
          <Text size={1}>{num_members} Members</Text>
        </Touchable>
        <Button
          buttonText={joined ? 'Joined' : 'Join'}
          aria-label={joined ? `Joined ${name}. Leave` : `Join ${name}`}
          buttonType="Shadow"
          buttonSize="Small"
          buttonBackgroundHex={background}
          isActive={joined}
          loading={unSubLoading}
          onPress={onPress}
          style={styles.button}
        />
      </Card>
    );
  },
  ({ group }, { group: next }) => shown.every((field) => group[field] === next[field]),
);

/**
 * Two group objects with equal values in these fields count as the same for `memo`, so a freshly
 * mapped copy doesn't draw the card again.
 */
const shown = ['color', 'id', 'is_user_subscribed', 'name', 'num_members', 'tile_img'] as const;

/**
 * With reduced motion the result is `false`, which React draws as nothing. The hook stands first
 * in the expression, so it runs on each render.
 */
const Texture = ({ name, tint }: { name: string; tint: string }) =>
  !useIsReducedMotionEnabled() && (
    <AssetPNG name={name} tint={tint} width={theme.scale240} height={96} resizeMode="cover" style={styles.texture} />
  );

/**
 * The tile fills the whole card, and the button, drawn after it, lies on top and takes its own
 * presses. `aspectRatio: 2` makes the picture half as high as the card is wide: 200 wide gives 100
 * high.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  tile: { ...StyleSheet.absoluteFill, padding: theme.sizeSpacer4 },
  name: { paddingBottom: theme.componentGroupCardTitlePaddingBottom },
  texture: { position: 'absolute', left: 0, bottom: 0 },
  picture: { position: 'absolute', left: 0, right: 0, bottom: 0, aspectRatio: 2 },
  button: { position: 'absolute', left: theme.sizeSpacer4, bottom: theme.sizeSpacer4 },
});
