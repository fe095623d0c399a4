import { useUpdateUser } from '@/data/user/currentUser';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';
import { askForReview } from '@/services/appStore';
import { useFetchRating } from './rating';

export function useRating() {
  const { goBack, navigate } = useMergeNavigation();
  const { onShowRating } = useStoreReview();
  return {
    onAgree: () => {
      goBack();
      void onShowRating();
    },
    onDisagree: () => {
      goBack();
      navigate(SharedStackEnum.FeedbackModal);
    },
  };
}

/** Opens the store's review and tells the server, which then stops the prompts. */
function useStoreReview() {
  const fetchRating = useFetchRating();
  const updateUser = useUpdateUser();
  const review = async () => {
    const rating = await fetchRating();
    if (!rating) return;
    await askForReview().catch(() => {});
    const moments = [...rating.promptedForRatingAt, new Date()].map((moment) => moment.toISOString().slice(0, -1)); // without the zone
    await updateUser({
      variables: { id: rating.id, user: { prompted_for_rating_at: moments, has_submitted_rating: true } },
    });
  };
  return { onShowRating: () => review().catch(() => {}) };
}
