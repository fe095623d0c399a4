import type { ReactNode } from 'react';

/** Holds all screens. */
export const Main = ({ children }: { children: ReactNode }) => children;
