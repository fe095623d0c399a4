import { useUpload } from '@/data/user/useUpload';
import { useToast } from '@/design/ToastProvider';
import { useLifecycleAction, type ProfileImage } from '@/store/appLifecycle/appLifecycle';

const FAILED = 'We couldn’t save your picture. You can add it later in your profile.';

/** Uploads the member's picture while they go on, and tells them if it fails. */
export function useUploadOnTheWay() {
  const upload = useUpload();
  const holdImage = useLifecycleAction('setImage');
  const showToast = useToast();
  return (image: ProfileImage, userId: string) =>
    void upload(image, userId).catch(() => {
      holdImage({}); // or their profile would show a picture that nobody else sees
      showToast(FAILED);
    });
}
