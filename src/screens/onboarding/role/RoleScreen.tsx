import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useUser } from '@/data/user/currentUser';
import type { Demographic } from '@/data/user/userPartsMapper';
import { FormScreen } from '@/design/FormScreen';
import { RequiredLabel } from '@/design/RequiredLabel';
import { Select } from '@/design/Select';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useProfileNavbar } from '@/headers/useProfileNavbar';
import { useMergeNavigation } from '@/navigation/hooks';
import { OneOf } from '../Choices';
import { details, roleNames } from '../identification/roles';

/** The role that the member chose in onboarding, read-only. */
export function RoleScreen() {
  const { user } = useUser();
  const [{ role, ...detail }] = useState<Partial<Demographic>>(user?.demographic ?? {});
  const [answer]: string[] = Object.values(detail);
  const { goBack } = useMergeNavigation();
  useProfileNavbar({ leftIcon: 'close', valid: false, onRightEndPress: goBack });
  return (
    <FormScreen color="colorBackgroundPageCream" style={styles.page}>
      <Text size={3} style={styles.text}>
        Tell us about your role so we can connect you with experts, allies and groups.
      </Text>
      <RequiredLabel>I am...</RequiredLabel>
      <OneOf options={roleNames} value={role}>
        {role && (
          <>
            <RequiredLabel>{details[role].question}</RequiredLabel>
            <Select<string> label={details[role].question} options={details[role].options} value={answer} />
          </>
        )}
      </OneOf>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  page: { padding: theme.sizeSpacer5 },
  text: { lineHeight: 26, marginBottom: theme.sizeSpacer5 },
});
