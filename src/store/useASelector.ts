import { useSelector } from 'react-redux';
import type { RootState } from './root';

/** Reads the store; the component is drawn again when the selected value changes. */
export const useASelector = useSelector.withTypes<RootState>();
