import type { ComponentProps } from 'react';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { NotesField } from '../shared/NotesField';

const LONGEST = 1000;
export const isTooLong = (text: string) => text.length > LONGEST;

type Props = Omit<ComponentProps<typeof NotesField>, 'limit' | 'height'>;

export function FeedbackBox(props: Props) {
  useAskToDiscard(!!props.value);
  return <NotesField {...props} limit={LONGEST} height={130} />;
}
