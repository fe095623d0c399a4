import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { FlagReasons, Flaggable } from '@/base/enums';
import { useDraft } from '@/cards/write/useDraft';
import { useSending } from '@/cards/write/useSendOnce';
import { mutateOnce } from '@/data/change/changeRecord';
import { CREATE_FLAG_MUTATION } from '@/data/post/postDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useCloseScreen, useMergeNavigation, useParams } from '@/navigation/hooks';

export const pills: { id: FlagReasons; text: string }[] = [
  { id: 'SPAM', text: 'Spam or solicitation' },
  { id: 'HARASSMENT', text: 'Harassment or bullying' },
  { id: 'IRRELEVANT', text: 'Irrelevant or off-topic' },
  { id: 'MISINFORMATION', text: 'Misinformation or false information' },
  { id: 'HATE_SPEECH', text: 'Hate speech' },
  { id: 'OTHER', text: 'Other' },
];

const titles: Record<Flaggable, string> = {
  COMMENT: 'What happened in this comment?',
  POST: 'What happened in this post?',
  GROUP: 'What is wrong with this group?',
};

export function useReport() {
  const { id = '', type = 'POST' } = useParams<'ReportScreen'>();
  const client = useApolloClient();
  const { goBack, navigate } = useMergeNavigation();
  const close = useCloseScreen();
  const { spinUntilDone } = useSpinner();
  const [reason, setReason] = useState<FlagReasons>('SPAM');
  const { id: place, draft, change, drop } = useDraft(`report of ${id}`);
  const { sending: busy, run } = useSending(place);
  const description = draft.text;
  useAskToDiscard(!!description && !busy, undefined, drop);

  const report = async () => {
    await mutateOnce(client, CREATE_FLAG_MUTATION, {
      input: { reason, subjectId: id, description, subjectType: type },
    });
    drop();
    close();
    navigate('ReportConfirmScreen', { type });
  };
  return {
    promptMessage: titles[type],
    reason,
    setReason,
    description,
    setDescription: (text: string) => change({ text }),
    busy,
    onSubmit: () => void run(() => spinUntilDone(report, false, 'useReport')),
    goBack,
  };
}
