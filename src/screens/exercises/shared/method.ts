import type { ModuleKey } from '@/cards/exercise/useModuleData';
import type { EIcon } from '@/design/assets';
import type { RouteName } from '@/navigation/routes';

export type MethodStep = {
  initial: string;
  name: string;
  route: RouteName;
  picture: EIcon;
  why: string;
  /** Leads to the list below it. */
  lead?: string;
  how: string[];
  /** Here and in `how`, "[words](name)" leads to the page that `exerciseLinks` names in the settings. */
  practice: string;
};

export type Method = {
  surveyKey: ModuleKey;
  title: string;
  introduction: string;
  steps: MethodStep[];
  /** What its pages' names in analytics begin with, after the exercise's. */
  pages: { landing: string; step: string };
  /** What the last step leads to. */
  log: { label: string; intro: RouteName };
};
