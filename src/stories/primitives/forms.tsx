import { AuthInput } from '@/design/AuthInput';
import { Label, RequiredLabel } from '@/design/RequiredLabel';
import { storiesIn, variants } from '../storyInfo';

const children = 'Maya C.';

export const forms = storiesIn('Primitives', {
  AuthInput: {
    component: variants(AuthInput, {
      AuthInputEmail: { type: 'email', value: 'maya@example.org' },
      AuthInputPassword: { type: 'password', value: 'secret' },
      AuthInputName: { type: 'first_name', value: 'first' },
      AuthInputError: { type: 'first_name', value: 'invalid', errorMessage: 'This field is required' },
    }),
    predicates: ['testId:png-error_outline'],
  },
  Label: {
    component: variants(Label, {
      required: { children, required: true },
      plain: { children },
      size3: { children, size: 3 },
      size4: { children, size: 4 },
      size5: { children, size: 5 },
    }),
  },
  RequiredLabel: {
    component: variants(RequiredLabel, {
      RequiredLabelEmailNotRequired: { size: 2, isRequired: false, children: 'Email' },
      RequiredLabelEmailRequired: { size: 2, isRequired: true, children: 'Email' },
    }),
  },
});
