import { useCallback } from 'react';
import { useMergeNavigation } from '@/navigation/hooks';

/** Opens a web page above the screen. */
export function useOpenPage() {
  const { navigate } = useMergeNavigation();
  return useCallback((uri: string) => navigate('WebviewScreen', { uri }), [navigate]);
}
