import type { ReactNode, Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { ResourceLink } from '@/data/resource/resourceMapper';
import { Touchable } from '@/design/Touchable';
import { useIsScreenReaderOn } from '@/design/useIsScreenReaderOn';
import { useOpenPage } from './useOpenPage';

type Props = {
  /** What opens it. */
  ref?: Ref<View>;
  title: string;
  /** The text of the open part, for screen readers. */
  text: string;
  links: ResourceLink[];
  expanded: boolean;
  /** A press on `head`. */
  onPress: () => void;
  head: ReactNode;
  style?: StyleProp<ViewStyle>;
  openStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Opens and closes below `head`. Screen readers get all of it as one element that opens the link. */
export function Unfolding({ ref, title, text, links, expanded, onPress, head, style, openStyle, children }: Props) {
  const isReaderOn = useIsScreenReaderOn();
  const openPage = useOpenPage();
  const [link] = links;
  const readMore = () => link && openPage(link.url);
  if (isReaderOn)
    return (
      <Touchable
        ref={ref}
        role="link"
        accessibilityLabel={`${title} ${text}`}
        accessibilityActions={[
          { name: 'magicTap', label: link ? 'Read More, Opens an external link' : 'No link available' },
        ]}
        onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === 'magicTap' && readMore()}
        onPress={readMore}
        style={[style, openStyle]}
      >
        {head}
        {children}
      </Touchable>
    );
  return (
    <View style={[style, expanded && openStyle]}>
      <Touchable ref={ref} role="button" aria-label={title} aria-expanded={expanded} onPress={onPress}>
        {head}
      </Touchable>
      {expanded && children}
    </View>
  );
}
