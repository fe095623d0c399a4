import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

/** Updates the store's `background` flag. */
export function useListenAppState() {
  const setBackground = useLifecycleAction('setBackground');
  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === last) return;
      const returned = next === 'active' && (last === 'inactive' || last === 'background');
      setBackground(!returned);
      last = next;
    });
    return () => subscription.remove();
  }, [setBackground]);
}
