import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { Emoji } from '@/design/Emoji';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/layout';
import { BodyF1 } from '@/design/textStyles';
import { Picture } from '@/platform/Picture';
import { Scroll, storiesIn, variants } from '../storyInfo';

const BoxedIcon = ({ box, ...icon }: ComponentProps<typeof Icon> & { box: number }) => (
  <View style={{ width: box, height: box }}>
    <Icon {...icon} />
  </View>
);

const tabPictures = {
  home_tab: () => require('@assets/images/home_tab.png'),
  resources_tab: () => require('@assets/images/resources_tab.png'),
};

/** Icons with their width and height, if these differ from the file's. */
const listed: [EIcon | keyof typeof tabPictures, width?: number, height?: number][] = [
  ['wavy_separator', 198, 27],
  ['camera'],
  ['camera_lg', 80, 80],
  ['add_no_outline', 13, 12],
  ['arrow_right', 20, 16],
  ['back_arrow', 20, 16],
  ['bookmark', 20, 20],
  ['cancel', 12, 12],
  ['caret_right', 20, 20],
  ['check_no_outline', 12, 12],
  ['check', 12, 12],
  ['close', 20, 20],
  ['comments', 20, 20],
  ['explore_tab', 20, 20],
  ['filled_bookmark', 20, 20],
  ['home_tab', 20, 20],
  ['like', 20, 20],
  ['profile_tab', 20, 20],
  ['resources_tab', 20, 20],
  ['search', 20, 20],
  ['squiggly_line', 400, 150],
  ['three_dots_small', 20, 20],
  ['union', 20, 20],
  ['bell_no_fill', 20, 20],
  ['wavy_backpack_pattern', 240, 96],
];

const IconList = () => (
  <Scroll>
    {listed.map(([name, width, height]) => (
      <Row key={name} style={styles.row}>
        <BodyF1 style={styles.label}>{name}</BodyF1>
        {name === 'home_tab' || name === 'resources_tab' ? (
          <Picture source={tabPictures[name]()} style={{ width, height }} />
        ) : (
          <Icon
            icon_style={name}
            width={width}
            height={height}
            tint="#887766"
            resizeMode={name === 'squiggly_line' ? 'stretch' : undefined}
          />
        )}
      </Row>
    ))}
  </Scroll>
);

export const icons = storiesIn('Primitives', {
  Emoji: {
    component: variants(Emoji, {
      EmojiSmallRedHeart: { type: 'red_heart' },
      EmojiSmallThumbsUp: { type: 'thumbs_up' },
      EmojiSmallCryingFace: { type: 'crying_face' },
      EmojiSmallPartyPopper: { type: 'party_popper' },
      EmojiLargeThumbsUp: { type: 'thumbs_up', size: 'large' },
      EmojiLargeSmilingFaceWithHearts: { type: 'smiling_face_with_hearts', size: 'large' },
    }),
    predicates: ['😢'],
  },
  Icon: {
    component: variants(BoxedIcon, {
      close: { icon_style: 'close', width: 20, height: 20, box: 60 },
      comments: { icon_style: 'comments', width: 20, height: 20, box: 50 },
      back_arrow: { icon_style: 'back_arrow', width: 20, height: 16, box: 20 },
      like: { icon_style: 'like', width: 20, height: 20, box: 20 },
      search: { icon_style: 'search', width: 20, height: 20, box: 20 },
      three_dots_small: { icon_style: 'three_dots_small', width: 20, height: 20, box: 20 },
    }),
    predicates: ['back_arrow', 'close', 'comments', 'three_dots_small', 'search'].map((name) => `testId:png-${name}`),
  },
  IconsSVG: {
    component: IconList,
    predicates: ['camera', 'wavy_separator', 'filled_bookmark', 'bell_no_fill', 'union'].map(
      (name) => `testId:png-${name}`,
    ),
  },
});

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  label: { flexShrink: 0, width: 150, marginRight: 10, textAlign: 'right' },
});
