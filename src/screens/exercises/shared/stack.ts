import { CommonActions, useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStartSurvey } from '@/data/survey/useInitializeSurvey';
import type { RouteName } from '@/navigation/routes';
import type { ModuleKey } from '../parts/useModuleData';

/** Opens a screen directly above the exercise's first one, so that going back leads there. */
export function useOpenAboveHome() {
  const { dispatch } = useNavigation<NavigationProp<ParamListBase>>();
  return useCallback(
    (name: RouteName, params?: object) =>
      dispatch((state) => {
        const home = state.routeNames[0]!;
        const held = (wanted: string) => state.routes.find((route) => route.name === wanted);
        const routes = [held(home) ?? { name: home }, { ...held(name), name, params }];
        return CommonActions.reset({ ...state, index: 1, routes });
      }),
    [dispatch],
  );
}

/** Starts a log and opens its first page. */
export function useStartLog(surveyKey: ModuleKey, intro: RouteName) {
  const { startSurvey, loading } = useStartSurvey();
  const open = useOpenAboveHome();
  const startLog = () => startSurvey(surveyKey, ({ response_id }) => open(intro, { responseId: response_id }));
  return { startLog, loading };
}
