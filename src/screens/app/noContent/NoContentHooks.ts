import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { useASelector } from '@/store/useASelector';

const TITLES = {
  failed: 'We’re sorry, something went wrong.  Please try again later.',
  trouble: 'We’re having trouble loading this content right now, please try again later.',
  offline: 'Your device appears to be offline, please connect to the internet to continue.',
};

export function useNoContent({ errored = false }) {
  const { screen, serverError } = useParams<'NoContentScreen'>();
  const online = useASelector((state) => state.appLifecycle.online);
  const { navigate } = useMergeNavigation();
  return {
    title: TITLES[serverError || errored ? 'failed' : online ? 'trouble' : 'offline'],
    errored,
    onRefetch: () => {
      if (screen && !errored) navigate(screen, { refetch: true });
    },
  };
}
