import { CommonActions, useNavigation } from '@react-navigation/native';
import { useOneAtATime } from '@/base/useOneAtATime';
import { requireLetter } from '@/base/validators';
import { useUpdateUser } from '@/data/user/currentUser';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useParams } from '@/navigation/hooks';
import { OnboardingStackEnum } from '@/navigation/routes';
import type { ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { useKept } from '../kept';
import { useUploadOnTheWay } from '../useUploadOnTheWay';

export function useOnboardingProfile() {
  const { id = '', ...known } = useParams<'OnboardingStackEnum_OnboardingProfileScreen'>();
  // Apart from each other, since phones may fill in both names at once.
  const [first_name, setFirstName] = useKept('first name', known.first_name ?? '');
  const [last_name, setLastName] = useKept('last name', known.last_name ?? '');
  const user = { first_name, last_name };
  const [image, setImage] = useKept<ProfileImage>('picture', {});
  const { dispatch, isFocused } = useNavigation();
  const { spinUntilDone } = useSpinner();
  const { run } = useOneAtATime();
  const updateUser = useUpdateUser();
  const upload = useUploadOnTheWay();

  const save = async () => {
    await updateUser({ variables: { id, user } });
    upload(image, id);
    const routes = [{ name: OnboardingStackEnum.IdentificationScreen }];
    if (isFocused()) dispatch(CommonActions.reset({ index: 0, routes }));
  };
  return {
    user,
    setFirstName,
    setLastName,
    image,
    setImage,
    valid: !!user.first_name.trim() && !!user.last_name.trim(),
    firstNameErrorMessage: requireLetter('first name', user.first_name),
    lastNameErrorMessage: requireLetter('last name', user.last_name),
    onNext: () => run(() => spinUntilDone(save, false, 'useOnboardingProfile')),
  };
}
