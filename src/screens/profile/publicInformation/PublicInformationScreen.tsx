import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useUser } from '@/data/user/currentUser';
import type { CurrentUser } from '@/data/user/currentUserMapper';
import { AuthInput, type AuthInputProps } from '@/design/AuthInput';
import { Button } from '@/design/Button';
import { CounterLimit } from '@/design/CounterLimit';
import { FormScreen } from '@/design/FormScreen';
import { Icon } from '@/design/Icon';
import { Input } from '@/design/Input';
import { useProfileUpload } from '@/design/ProfileUpload';
import { RequiredLabel } from '@/design/RequiredLabel';
import { RequiredNote } from '@/design/RequiredNote';
import { Select } from '@/design/Select';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsScreenReaderOn } from '@/design/useIsScreenReaderOn';
import { ProfilePicture } from '../ProfilePicture';
import { isOther, MOST_LETTERS, PRONOUNS } from './form';
import { usePublicInformation } from './PublicInformationHooks';

const pronounChoices = Object.fromEntries(PRONOUNS.map((each) => [each, each]));

export function PublicInformationScreen() {
  const { user } = useUser();
  return user ? <PublicInformation key={user.id} user={user} /> : null;
}

function PublicInformation({ user }: { user: CurrentUser }) {
  const { form, busy, errors, change, picture, setImage, refs, onSave, ...to } = usePublicInformation(user);
  const { onTake, onRemove } = useProfileUpload({ image: form.image, setImage });
  const bind = (name: 'first_name' | 'last_name' | 'zip_code' | 'pronouns' | 'bio') => ({
    value: form[name],
    onChangeText: (text: string) => change({ [name]: text }),
    readOnly: busy,
  });
  return (
    <FormScreen style={styles.page}>
      <Section title="Profile picture" isFirst>
        <View style={styles.picture}>
          <ProfilePicture source={picture} />
          <Upload onPress={onTake} />
        </View>
        <Touchable role="button" hitSlop={12} onPress={onRemove} style={styles.remove}>
          <Text size={3} bold underline>
            Remove photo
          </Text>
        </Touchable>
      </Section>
      <Section title="Name">
        <ProfileInput
          label="First name"
          isRequired
          type="first_name"
          errorMessage={errors.first_name}
          onSubmitEditing={to.toLastName}
          {...bind('first_name')}
        />
        <ProfileInput
          label="Last name"
          isRequired
          note="(only the first initial will be public)"
          type="last_name"
          inputRef={refs.lastName}
          errorMessage={errors.last_name}
          onSubmitEditing={to.toZipCode}
          {...bind('last_name')}
        />
        <RequiredNote />
      </Section>
      <Section title="Location">
        <ProfileInput
          label="Zip code"
          note="(we use this information to determine your city and state)"
          type="code"
          inputRef={refs.zipCode}
          errorMessage={errors.zip_code}
          onSubmitEditing={to.toPronouns}
          {...bind('zip_code')}
        />
      </Section>
      <Section title="Pronouns">
        <Select
          ref={refs.picker}
          label="Pronouns"
          options={pronounChoices}
          placeholder="Add your pronouns"
          value={form.choice}
          onChange={(choice = '') => change({ choice })}
          onDone={to.toAboutYou}
        />
        {isOther(form) && (
          <View style={styles.counted}>
            <Input
              placeholder="Add your pronouns"
              aria-label="Your pronouns"
              multiline={false}
              style={styles.box}
              {...bind('pronouns')}
            />
            <CounterLimit text={form.pronouns} maxCharaters={MOST_LETTERS.pronouns} />
          </View>
        )}
      </Section>
      <Section title="About you">
        <View style={styles.counted}>
          <Input
            ref={refs.aboutYou}
            aria-label={`About you. Maximum ${MOST_LETTERS.bio} characters`}
            textAlignVertical="top"
            style={[styles.box, styles.bio]}
            {...bind('bio')}
          />
          <CounterLimit text={form.bio} maxCharaters={MOST_LETTERS.bio} />
        </View>
      </Section>
      <SaveForReaders onPress={onSave} />
    </FormScreen>
  );
}

const Section = ({ title, isFirst, children }: { title: string; isFirst?: boolean; children: ReactNode }) => (
  <View style={[styles.section, !isFirst && styles.line]}>
    <Text role="heading" size={5} bold>
      {title}
    </Text>
    {children}
  </View>
);

/** Covers the picture. */
const Upload = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.upload}>
    <Icon icon_style="camera" width={40} height={40} tint={theme.colorStaticWhite} />
    <Text size={2} bold style={styles.uploadText}>
      Upload photo
    </Text>
  </Pressable>
);

type FieldProps = AuthInputProps & { label: string; note?: string; isRequired?: boolean };

const ProfileInput = ({ label, note, isRequired, ...field }: FieldProps) => (
  <View>
    <View aria-hidden style={styles.label}>
      <RequiredLabel accessible={false} isRequired={isRequired} style={styles.labelText}>
        {label}
      </RequiredLabel>
      {note && (
        <Text size={1} style={styles.note}>
          {note}
        </Text>
      )}
    </View>
    <AuthInput {...field} />
  </View>
);

/** A second "Save" button at the end of the form: with a screen reader, the one in the bar is far away. */
function SaveForReaders({ onPress }: { onPress: () => void }) {
  return useIsScreenReaderOn() && <Button buttonText="Save" buttonSize="Small" onPress={onPress} />;
}

const styles = StyleSheet.create({
  page: { padding: theme.sizeSpacer5 },
  section: { gap: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer5 },
  line: { paddingTop: theme.sizeSpacer5, borderTopWidth: 1, borderTopColor: theme.colorStaticGrey3 },
  picture: { alignSelf: 'center' },
  upload: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.componentBioImageBorderRadius,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  uploadText: { color: theme.colorStaticWhite },
  remove: { alignSelf: 'center' },
  label: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.sizeSpacer2, marginBottom: theme.sizeSpacer2 },
  labelText: { marginBottom: 0 },
  note: { color: theme.colorForegroundSlate },
  counted: { gap: theme.sizeSpacer2 },
  box: { borderColor: theme.colorStaticGrey4 },
  bio: { minHeight: 274, alignItems: 'stretch' },
});
