import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useOneAtATime } from '@/base/useOneAtATime';
import { refresh } from '@/data/query/refresh';
import { useUpdateUser } from '@/data/user/currentUser';
import type { CurrentUser } from '@/data/user/currentUserMapper';
import { useRemovePicture, useUpload } from '@/data/user/useUpload';
import { USER_DATA_QUERY, USER_PUBLIC_PROFILE } from '@/data/user/userDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useProfileNavbar } from '@/headers/useProfileNavbar';
import { useCloseScreen, useMergeNavigation } from '@/navigation/hooks';
import { announce } from '@/platform/accessibility';
import type { ChoiceListHandle } from '@/platform/ChoiceList';
import { useLifecycleAction, type ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { compare, findErrors, makeForm, validateState, type Form, type Texts } from './form';

/** The form, and the texts that it was filled with: only what the member has changed since may be sent. */
type Edit = { filled: Texts; form: Form };

/**
 * The form follows the member's record until the first change. `latest` is how it is at this moment: a save that has
 * just ended must not lose what was chosen meanwhile.
 */
function useForm(user: CurrentUser) {
  const client = useApolloClient();
  useEffect(() => void refresh(client, USER_DATA_QUERY, {}), [client]); // it may have changed on another device

  const [edit, setEdit] = useState<Edit>();
  const latest = useRef(edit);
  const { filled, form } = edit ?? { filled: user, form: makeForm(user) };
  const change = (fields: Partial<Form>, saved?: Partial<Texts>) => {
    const now = latest.current ?? { filled, form };
    latest.current = { filled: { ...now.filled, ...saved }, form: { ...now.form, ...fields } };
    setEdit(latest.current);
  };
  return { filled, form, latest, change };
}

/** Saves the changed fields, then the picture. */
function useSend(user: CurrentUser) {
  const client = useApolloClient();
  const updateUser = useUpdateUser();
  const upload = useUpload();
  const remove = useRemovePicture();
  const holdImage = useLifecycleAction('setImage');
  return async (changes: Partial<Texts>, image: ProfileImage) => {
    // Don't refetch the record yet: its answer could bring the old picture back.
    await updateUser({ variables: { id: user.id, user: changes }, refetchQueries: [] });
    if (image.path) {
      await (image.path === 'NONE' ? remove(user.id) : upload(image, user.id));
      holdImage(image.path === 'NONE' ? {} : image); // shown until the server's copy has loaded
    }
    void refresh(client, USER_DATA_QUERY, {});
    void refresh(client, USER_PUBLIC_PROFILE, { id: user.id }); // the member's posts and comments show this profile
  };
}

export function usePublicInformation(user: CurrentUser) {
  const { filled, form, latest, change } = useForm(user);
  const send = useSend(user);
  const { goBack } = useMergeNavigation();
  const close = useCloseScreen();
  const { spinUntilDone } = useSpinner();
  const showToast = useToast();
  const { busy, run } = useOneAtATime();

  const isChanged = !!form.image.path || Object.keys(compare(filled, form)).length > 0;
  const valid = isChanged && validateState(form);

  const save = async () => {
    const sent = latest.current;
    if (!sent) return;
    const { image } = sent.form;
    const changes = compare(sent.filled, sent.form);
    await send(changes, image);
    if (latest.current === sent) close();
    else change(latest.current?.form.image === image ? { image: {} } : {}, changes);
    showToast('Profile has been updated');
  };
  const onSave = () => {
    Keyboard.dismiss();
    if (valid) void run(() => spinUntilDone(save));
  };
  const askToDiscard = useAskToDiscard(isChanged);
  const onBackPress = async () => {
    if (!isChanged || (await askToDiscard())) goBack();
  };
  useProfileNavbar({ leftIcon: 'close', valid, busy, onRightEndPress: onSave, onBackPress });

  return {
    form,
    busy,
    errors: findErrors(form),
    change,
    onSave,
    picture: form.image.path === 'NONE' ? '' : form.image.path || user.picture || '',
    setImage: (image: ProfileImage) => change({ image }),
    ...useFocusChain(form),
  };
}

/** The Enter key moves to the next field, and the screen reader with it. */
function useFocusChain({ last_name, zip_code, pronouns, choice }: Form) {
  const lastName = useRef<TextInput>(null);
  const zipCode = useRef<TextInput>(null);
  const picker = useRef<ChoiceListHandle>(null);
  const aboutYou = useRef<TextInput>(null);
  return {
    refs: { lastName, zipCode, picker, aboutYou },
    toLastName() {
      lastName.current?.focus();
      announce(`Last Name, textfield.${last_name && `Current last name is, ${last_name}`}`);
    },
    toZipCode() {
      zipCode.current?.focus();
      announce(`Zip code, textfield.${zip_code && `Current zip code is, ${zip_code}`}`);
    },
    toPronouns() {
      picker.current?.open();
      announce(`Pronouns, optional combobox. ${pronouns}`);
    },
    toAboutYou: () => choice && aboutYou.current?.focus(),
  };
}
