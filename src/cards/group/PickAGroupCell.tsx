import { useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { Button } from '@/design/Button';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import type { ParamsOf } from '@/navigation/routeParams';

type Props = { group: MinimalGroup; backgroundColor?: 'primary' | 'alt' };

/** A group of the user's, and the way to write in it. */
export const PickAGroupCell = memo(function PickAGroupCell({ group, backgroundColor = 'primary' }: Props) {
  const { id, name, color, thumbnail_img } = group;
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
    <View style={styles.row}>
      <View style={[styles.tile, { backgroundColor: color ?? theme.colorStaticWhite }]}>
        <SvgUri uri={thumbnail_img} width="100%" height="100%" preserveAspectRatio="xMaxYMax slice" />
      </View>
      <View style={styles.words}>
        <Text size={3} bold numberOfLines={2}>
          {name}
        </Text>
        <Button
          buttonText="Post"
          aria-label={`Post in group ${name}`}
          buttonType="Shadow"
          buttonSize="Small"
          buttonBackgroundColor={
            backgroundColor === 'alt' ? 'colorBackgroundHighPeachTint' : 'colorBackgroundPageCreamLite'
          }
          onPress={onPress}
          style={styles.button}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: theme.scale98 },
  tile: {
    width: theme.scale98,
    height: theme.scale98,
    margin: theme.sizeSpacer2,
    borderRadius: 5,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 10, paddingLeft: theme.sizeSpacer2 },
  button: { alignSelf: 'flex-start' },
});
