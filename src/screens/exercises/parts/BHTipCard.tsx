import type { ComponentProps } from 'react';
import { BHTipPostCard } from './BHTipPostCard';
import type { TBHTipCard } from './tipCardMapper';
import { useBHTips } from './useBHTips';

type Props = { tip: TBHTipCard } & Pick<ComponentProps<typeof BHTipPostCard>, 'isCarousel' | 'onPress'>;

/** A tip that can be saved. */
export function BHTipCard({ tip: { id, saved, header, body, color, link }, ...rest }: Props) {
  const { onPressBookmark } = useBHTips();
  return <BHTipPostCard {...rest} {...{ header, body, color, link, onPressBookmark }} tipId={id} isSaved={saved} />;
}
