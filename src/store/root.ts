import {
  applyMiddleware,
  combineReducers,
  compose,
  legacy_createStore,
  type Reducer,
  type StoreEnhancer,
} from '@reduxjs/toolkit';
import type { AppServices } from '@/services/appServices';
import type { AppScenario } from '@/services/types';
import { analyticsReducer } from './analytics/analytics';
import { appLifecycleReducer } from './appLifecycle/appLifecycle';
import { authReducer } from './auth/auth';
import { withDrafts } from './drafts';
import { filterReducer } from './filter/filter';
import { newOnboardingReducer } from './newOnboarding/newOnboarding';
import { notificationReducer } from './notification/notification';
import { performanceReducer } from './performance/performance';
import { persist, withRestore } from './persistence';
import { persistedReducer } from './persisted/persisted';
import { createPipelines, type Pipeline } from './pipelines';
import { svgReducer } from './svg/svg';

const slices = combineReducers({
  analytics: analyticsReducer,
  appLifecycle: appLifecycleReducer,
  auth: authReducer,
  filter: filterReducer,
  newOnboarding: newOnboardingReducer,
  notification: notificationReducer,
  performance: performanceReducer,
  persisted: persistedReducer,
  svg: svgReducer,
});
export type RootState = ReturnType<typeof slices>;

const reducer = withDrafts(slices);

/** Only real runs restore what earlier ones left. */
const makeRootReducer = (scenario: AppScenario): Reducer<RootState> =>
  scenario === 'real' ? withRestore(reducer) : reducer;

export const rootReducers = {
  real: makeRootReducer('real'),
  mock: makeRootReducer('mock'),
  'networkless-performance-testing': makeRootReducer('networkless-performance-testing'),
} satisfies Record<AppScenario, Reducer<RootState>>;

export type AppPipeline = Pipeline<RootState, AppServices>;

export function createStoreWithMiddleware(
  services: AppServices,
  rootEpic: AppPipeline[],
  rootReducer: Reducer<RootState>,
  inspector?: StoreEnhancer,
) {
  const { middleware, start } = createPipelines<RootState, AppServices>(services, (error) => {
    void services.datadog.error('A pipeline has ended', { details: String(error) });
  });
  const pipelines: StoreEnhancer = applyMiddleware(middleware);
  const enhancer: StoreEnhancer = inspector ? compose(pipelines, inspector) : pipelines;
  const store = legacy_createStore(rootReducer, enhancer);
  const persistor = services.appScenario === 'real' ? persist(store, services.asyncStorage) : undefined;
  start(rootEpic);
  return { store, persistor };
}
