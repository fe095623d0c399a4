import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { formatName } from '@/base/text';
import { useUser } from '@/data/user/currentUser';
import { useMergeNavigation } from '@/navigation/hooks';
import { OnboardingStackEnum } from '@/navigation/routes';
import { useASelector } from '@/store/useASelector';
import { useUploadOnTheWay } from '../useUploadOnTheWay';

export function useOnboardingWelcome() {
  const { user } = useUser();
  const image = useASelector(({ appLifecycle }) => appLifecycle.image); // chosen at sign-up
  const upload = useUploadOnTheWay();
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const { first_name = '', last_name = '', id = '', email = '' } = user ?? {};
  const noName = !first_name && !last_name;

  return {
    title: noName ? 'Welcome to Joriva!' : `Welcome to Joriva, ${formatName(user)}!`,
    initials: [first_name, last_name]
      .map((name) => Array.from(name)[0] ?? '')
      .join(' ')
      .trim(),
    noName,
    picture: image.path && image.path !== 'NONE' ? image.path : user?.picture,
    disabled: !user,
    onNext() {
      if (![first_name, last_name, id, email].every((text) => text.trim()))
        return navigate(OnboardingStackEnum.OnboardingProfileScreen, { first_name, last_name, id });
      upload(image, id);
      record({ event_type: MirravelEvents.OnbordingStart, buttonName: 'lets_go' });
      navigate(OnboardingStackEnum.IdentificationScreen);
    },
  };
}
