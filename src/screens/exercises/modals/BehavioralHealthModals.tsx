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

/** Each modal gets the route's other parameters as props. */
const modals: Record<keyof typeof BHModalsEnum, ComponentType<any>> = {
  FeatureIntro,
  DisclaimerModal,
  ReminderModal: BHReminderModal,
  BHRatingModal,
  RatingModalAll: BHRatingModalAll,
};

export function BehavioralHealthModals() {
  const { modal, ...params }: Partial<ParamsOf<'BehavioralHealthModals'>> = useParams<'BehavioralHealthModals'>();
  const Modal = modal && modals[modal];
  // The key resets the modal if the route is opened again while it is open.
  return Modal ? <Modal key={JSON.stringify({ modal, ...params })} {...params} /> : null;
}

export const BehavioralHealthModalsWithProvider = () => (
  <SiteSectionContainer.Provider initialState="exercises">
    <BehavioralHealthModals />
  </SiteSectionContainer.Provider>
);
