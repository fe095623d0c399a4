import { useCallback } from 'react';
import { useMergeNavigation } from '@/navigation/hooks';

export function useOpenPage() {
  const { navigate } = useMergeNavigation();
  return useCallback((uri: string) => navigate('WebviewScreen', { uri }), [navigate]);
}
