import type { ComponentProps } from 'react';
import { NotesField } from '../shared/NotesField';

const LONGEST = 1000;
export const isTooLong = (text: string) => text.length > LONGEST;

type Props = Omit<ComponentProps<typeof NotesField>, 'limit' | 'height'>;

export const FeedbackBox = (props: Props) => <NotesField {...props} limit={LONGEST} height={130} />;
