import { ActivityIndicator } from 'react-native';
import { NothingHere } from '@/design/NothingHere';
import { theme } from '@/design/theme';

/** Shown instead of results that are loading or have failed to load. */
export const MissingResults = ({ loading, onRetry }: { loading: boolean; onRetry: () => void }) =>
  loading ? (
    <ActivityIndicator aria-label="Loading" color={theme.colorStaticScarlet} />
  ) : (
    <NothingHere onRetry={onRetry} />
  );
