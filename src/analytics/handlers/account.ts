import { flags, from, inline, isListOrAbsent, isText, isTextOrAbsent, own, type AnalyticsEventHandler } from './fields';

/** Signing up, in and out, and what members tell about themselves. */
export const accountHandlers = {
  account_creation: {
    schema: 'Account',
    needs: { email: isText },
    data: { ...own('signup_type', 'first_name', 'last_name', 'email'), ...flags('submit_success') },
    site: inline('account_signup'),
  },
  account_login: {
    schema: 'Account',
    needs: { email: isText },
    data: { ...own('email', 'signup_type'), ...flags('submit_success') },
    site: inline('account_login'),
  },
  account_logout: {
    schema: 'Account',
    needs: { email: isText },
    data: own('email'),
    site: own('unit_name', 'unit_location', 'site_section'),
  },
  account_preferences_onboarding_topics: {
    schema: 'Account',
    needs: { email: isText },
    data: { event_type: 'account_preferences', ...own('email', 'interest', 'topic') },
    site: { ...inline('joriva_onboarding'), unit_variation: 'interest' },
  },
  account_preferences_onboarding: {
    schema: 'Account',
    needs: { email: isText },
    data: {
      event_type: 'account_preferences',
      ...own('email', 'childs_age', 'class_grade_level', 'age', 'zip_code', 'audience'),
      education_level: from('ed_level'),
    },
    site: { ...inline('joriva_onboarding'), unit_variation: 'user_info' },
  },
  account_preferences: {
    schema: 'Account',
    needs: { email: isText },
    data: own('email', 'audience', 'childs_age', 'class_grade_level', 'age', 'ed_level'),
    site: { ...inline('manage_profile'), unit_variation: 'change_role' },
  },
  change_email: {
    schema: 'Account',
    needs: { email: isText },
    data: { ...own('old_email', 'email'), ...flags('submit_success') },
    site: { ...inline('manage_account'), unit_variation: 'change_email' },
  },
  delete_account: {
    schema: 'Account',
    needs: { email: isText },
    data: { ...own('email'), ...flags('submit_success') },
    site: { ...inline('manage_account'), unit_variation: 'delete_account' },
  },
  introduce_yourself: {
    schema: 'Account',
    needs: { user_introduction: isTextOrAbsent },
    data: own('user_introduction'),
    site: { ...inline('joriva_onboarding'), unit_variation: 'user_introduces' },
  },
  onboarding_questionaire: {
    schema: 'Account',
    needs: {
      email: isText,
      child_plan: isTextOrAbsent,
      child_challenges: isListOrAbsent,
      student_challenges: isListOrAbsent,
      user_challenges: isListOrAbsent,
      user_reasons: isListOrAbsent,
    },
    data: own('email', 'user_reasons', 'student_challenges', 'child_plan', 'child_challenges', 'user_challenges'),
    site: { ...inline('joriva_onboarding'), ...own('unit_variation') },
  },
} satisfies Record<string, AnalyticsEventHandler>;
