/*
 * Shows the first onboarding step: a choice of role, and inside that choice the role's own
 * question and the zip code. State, validation and submission come from useIdentification, while
 * the texts and options come from the roles tables.
 */
import { StyleSheet } from 'react-native';
import { AuthInput } from '@/design/AuthInput';
import { RequiredLabel } from '@/design/RequiredLabel';
import { Select } from '@/design/Select';
import { theme } from '@/design/theme';
import { OneOf } from '../Choices';
import { Step } from '../Step';
import { useIdentification } from './IdentificationHooks';
import { details, roleNames } from './roles';

export function IdentificationScreen() {
  const { role, onToggle, answer, setAnswer, zip_code, setZipCode, zipErrorMessage, valid, onNext } =
    useIdentification();
  // details can be read only with a role, so the question, its options and the zip code appear
  // once one is selected. Deselecting the role hides them, but the kept zip code and details
  // return with the next selection.
  return (
    <Step
      title="Tell us about yourself."
      text="We’ll use this information to connect you to discussion groups, experts and other resources."
      accessibilityHint="Onboarding step one of four"
      valid={valid}
      onNext={onNext}
    >
      <RequiredLabel>I am...</RequiredLabel>
      <OneOf options={roleNames} value={role} onChange={onToggle}>
        {role && (
          <>
            <RequiredLabel>{details[role].question}</RequiredLabel>
            <Select<string>
              label={details[role].question}
              options={details[role].options}
              value={answer}
              onChange={setAnswer}
            />
            <RequiredLabel accessible={false} style={styles.zip}>
              Zip code
            </RequiredLabel>
            <AuthInput type="code" value={zip_code} onChangeText={setZipCode} errorMessage={zipErrorMessage} />
          </>
        )}
      </OneOf>
    </Step>
  );
}

/**
 * Sets the zip code label apart from the select above it.
 */
const styles = StyleSheet.create({ zip: { marginTop: theme.sizeSpacer4 } });
