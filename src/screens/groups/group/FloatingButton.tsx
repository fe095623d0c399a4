import { StyleSheet, View } from 'react-native';
import { useOnGroupJoin } from '@/cards/group/useOnGroupJoin';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { Button } from '@/design/Button';
import { useScrollState } from '@/headers/useStickyDidScroll';
import { useMergeNavigation } from '@/navigation/hooks';

type Props = { group: BasicGroup; toTop: () => void };

/** Repeats the header's button when the user scrolls back up. */
export function FloatingButton({ group, toTop }: Props) {
  const { scrolled, direction } = useScrollState();
  const { onJoin, subLoading } = useOnGroupJoin(group);
  const { navigate } = useMergeNavigation();
  if (!scrolled || direction === 'down') return null;
  const join = () => {
    onJoin();
    toTop();
  };
  return (
    <View style={styles.place}>
      {!group.is_user_subscribed ? (
        <Button {...look} buttonText="Join group" iconName="add" loading={subLoading} onPress={join} />
      ) : (
        <Button
          {...look}
          buttonText="Post"
          iconName="edit"
          onPress={() => navigate('CreateAPostScreen', { groupId: group.id })}
        />
      )}
    </View>
  );
}

const look = { buttonType: 'Shadow', buttonBackgroundColor: 'colorBackgroundHighPeachTint' } as const;

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 50, left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
