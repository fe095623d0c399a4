/*
 * Fills a `GroupWithButton` for choosing where to post. A press records the click and then opens
 * the post form for this group, passing on the post type that came with the current route. No
 * `onOpen` is given, so the button is the one action.
 */
import { useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { useMergeNavigation } from '@/navigation/hooks';
import type { ParamsOf } from '@/navigation/routeParams';
import { GroupWithButton } from './GroupWithButton';

type Props = { group: MinimalGroup; backgroundColor?: 'primary' | 'alt' };

/** One of the user's groups, with a button to write a post in it. */
export const PickAGroupCell = memo(function PickAGroupCell({ group, backgroundColor }: Props) {
  const { id, name } = group;
  // A route opened without params has none, hence the `?.` below: the form then gets an undefined
  // `postType`. The cast isn't checked at run time.
  const params = useRoute().params as ParamsOf<'PickAGroupModal'> | undefined;
  const { record } = useRecord();
  const { navigate } = useMergeNavigation();
  const onPress = () => {
    record({
      event_type: MirravelEvents.TopicClick,
      button_name: 'post',
      site_section: 'home_screen',
      unit_name: 'pick_group',
      group_id: id,
    });
    navigate('CreateAPostScreen', { groupId: id, postType: params?.postType });
  };
  return (
    <GroupWithButton
      group={group}
      buttonText="Post"
      buttonLabel={`Post in group ${name}`}
      backgroundColor={backgroundColor}
      onPress={onPress}
    />
  );
});
