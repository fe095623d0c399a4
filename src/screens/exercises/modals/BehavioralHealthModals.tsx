import type { ComponentType } from 'react';
import { SiteSectionContainer } from '@/analytics/siteSection';
import { useParams } from '@/navigation/hooks';
import type { ParamsOf } from '@/navigation/routeParams';
import type { BHModalsEnum } from '@/navigation/routes';
import { BHRatingModal } from '../rating/BHRatingModal';
import { BHRatingModalAll } from '../rating/BHRatingModalAll';
import { BHReminderModal } from '../reminder/ReminderModal';
import { DisclaimerModal } from './DisclaimerModal';
import { FeatureIntro } from './FeatureIntro';

/** Each takes what it needs from the route's parameters. */
const modals: Record<keyof typeof BHModalsEnum, ComponentType<any>> = {
  FeatureIntro,
  DisclaimerModal,
  ReminderModal: BHReminderModal,
  BHRatingModal,
  RatingModalAll: BHRatingModalAll,
};

/** One of the exercises' modals, by the parameter `modal`. */
export function BehavioralHealthModals() {
  const { modal, ...params }: Partial<ParamsOf<'BehavioralHealthModals'>> = useParams<'BehavioralHealthModals'>();
  const Modal = modal && modals[modal];
  // The route may be opened again while it is open: then its modal starts afresh.
  return Modal ? <Modal key={JSON.stringify({ modal, ...params })} {...params} /> : null;
}

export const BehavioralHealthModalsWithProvider = () => (
  <SiteSectionContainer.Provider initialState="exercises">
    <BehavioralHealthModals />
  </SiteSectionContainer.Provider>
);
