import { NoticeModal } from '@/design/NoticeModal';
import { useParams } from '@/navigation/hooks';

export function ReportConfirmScreen() {
  const msg = useParams<'ReportConfirmScreen'>().type === 'GROUP' ? 'group' : 'post';
  return (
    <NoticeModal
      title="Thanks for letting us know."
      text={`We’ll review this ${msg} and take necessary action so that the community stays safe for everyone.`}
      buttonText="Sounds good"
    />
  );
}
