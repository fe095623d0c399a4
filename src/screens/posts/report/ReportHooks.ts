import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { FlagReasons, Flaggable } from '@/base/enums';
import { useOneAtATime } from '@/base/useOneAtATime';
import { mutate } from '@/data/change/changeRecord';
import { CREATE_FLAG_MUTATION } from '@/data/post/postDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useMergeNavigation, useParams } from '@/navigation/hooks';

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
  const { goBack, isFocused, navigate } = useMergeNavigation();
  const { spinUntilDone } = useSpinner();
  const { busy, run } = useOneAtATime();
  const [reason, setReason] = useState<FlagReasons>('SPAM');
  const [description, setDescription] = useState('');
  useAskToDiscard(!!description);

  const report = async () => {
    await mutate(client, CREATE_FLAG_MUTATION, {
      input: { reason, subjectId: id, description, subjectType: type },
    });
    if (isFocused()) goBack();
    navigate('ReportConfirmScreen', { type });
  };
  return {
    promptMessage: titles[type],
    reason,
    setReason,
    description,
    setDescription,
    busy,
    onSubmit: () => void run(() => spinUntilDone(report, false, 'useReport')),
    goBack,
  };
}
