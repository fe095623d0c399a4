import type { ComponentProps } from 'react';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { NotesField } from '../shared/NotesField';

const MAX_LENGTH = 1000;
export const isTooLong = (text: string) => text.length > MAX_LENGTH;

type Props = Omit<ComponentProps<typeof NotesField>, 'limit' | 'height'>;

export function FeedbackBox(props: Props) {
  useAskToDiscard(!!props.value);
  return <NotesField {...props} limit={MAX_LENGTH} height={130} />;
}
