import type { EIcon } from '@/design/assets';
import type { RouteName } from '@/navigation/routes';
import type { ModuleKey } from '../parts/useModuleData';

export type MethodStep = {
  initial: string;
  name: string;
  route: RouteName;
  picture: EIcon;
  why: string;
  /** Introduces the list `how`. */
  lead?: string;
  how: string[];
  /** Here and in `how`, "[words](name)" is a link to the address `exerciseLinks.name` in the settings. */
  practice: string;
};

export type Method = {
  surveyKey: ModuleKey;
  title: string;
  introduction: string;
  steps: MethodStep[];
  /** The start of its screen names in analytics, after the exercise's. */
  pages: { landing: string; step: string };
  /** The button after the last step. */
  log: { label: string; intro: RouteName };
};
