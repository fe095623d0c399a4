/*
 * Holds the answers about who the user is: a role, a detail that depends on the role, and a zip
 * code. The details table decides, by role, which store record and field are written and which
 * analytics attribute is used. Changes go through keep as a whole answers object, and onNext reads
 * the same values.
 */
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { DemographicRole } from '@/base/enums';
import { validateZipCode } from '@/base/validators';
import { useCatchSecondTap } from '@/platform/overlay';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { useKept } from '../kept';
import { useStep } from '../steps';
import { details } from './roles';

/**
 * detail has a slot for each role, so changing the role and returning to it restores the detail
 * chosen before.
 */
type Answers = { role?: DemographicRole; detail: Partial<Record<DemographicRole, string>>; zip_code: string };

export function useIdentification() {
  const [{ role, detail, zip_code }, keep] = useKept<Answers>('identification', { detail: {}, zip_code: '' });
  const answers = { role, detail, zip_code };
  useCatchSecondTap(role); // it would deselect the role
  const { record } = useRecord();
  const merge = useOnboardingAction('merge');
  const { goOn } = useStep();
  const zip = validateZipCode(zip_code);
  // Undefined without a role or before its detail is chosen; valid relies on that.
  const answer = role && detail[role];

  const onNext = () => {
    if (!role) return;
    const { record: type, field, attribute, audience } = details[role];
    // TypeScript can't tell that the table pairs each record with the right field.
    const written: object = { type, [type]: { [field]: answer, zip_code } };
    merge(written as Parameters<typeof merge>[0]);
    record({ event_type: MirravelEvents.AccountPreferencesOnboarding, [attribute]: answer, zip_code, audience });
    goOn();
  };
  return {
    role,
    /** Pressing the selected role again deselects it. */
    onToggle: (next: DemographicRole) => keep({ ...answers, role: next === role ? undefined : next }),
    answer,
    // Does nothing without a role, as there would be no slot to write to.
    setAnswer: (next?: string) => role && keep({ ...answers, detail: { ...detail, [role]: next } }),
    zip_code,
    setZipCode: (next: string) => keep({ ...answers, zip_code: next }),
    zipErrorMessage: zip.message,
    valid: !!answer && !zip.error,
    onNext,
  };
}
