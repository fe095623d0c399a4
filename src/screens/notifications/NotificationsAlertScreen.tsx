import { NoticeModal } from '@/design/NoticeModal';

export const NotificationsAlertScreen = () => (
  <NoticeModal
    title="We won’t send you notifications."
    text="If you decide you want to receive updates from us later on, you can turn on notifications in the Settings menu at any time."
    buttonText="Got it"
  />
);
