import type { ErrorLike } from '@apollo/client';
import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigate } from '@/navigation/navigate';
import { ModalStackEnum } from '@/navigation/routes';
import { getErrorMessage, isErrorServerError, isServerError, SignedOutError } from '@/services/graphql/errors';
import { getDataDogClient } from '@/services/monitoring';

function logMappedQueryError(
  statusCode: number | undefined,
  routeName: string,
  queryName: string | undefined,
  error: unknown,
) {
  if (!error) return;
  const status = statusCode ?? 'NO STATUS';
  const message = `Status code [${status}] returned from MappedQuery [${queryName}] on route [${routeName}]`;
  void getDataDogClient().error(message, { details: getErrorMessage(error) }); // the error itself holds the server's answer
}

/** Logs a query's error. Opens the no-content screen for server errors, or with `isFullScreen` for any. */
export function useErrorReport(
  error: ErrorLike | undefined,
  name: string | undefined,
  isFullScreen: boolean,
  ignoresServer = false,
) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const navigate = useNavigate();
  const failure = error instanceof SignedOutError ? undefined : error;
  const statusCode = isErrorServerError(failure) ? failure.statusCode : undefined;
  const serverError = isServerError(statusCode);
  const isToShow = serverError ? !ignoresServer : isFullScreen && !!failure;

  const topRoute = () => {
    const { routes, index } = navigation.getState();
    return routes[index]!.name;
  };
  const log = useEffectEvent(() => logMappedQueryError(statusCode, topRoute(), name, failure));
  const { key } = useRoute();
  const show = useEffectEvent(() => {
    // After a deletion the closing screen's queries fail, which is no reason for an error screen.
    const isLeaving = !navigation.getState().routes.some((route) => route.key === key);
    if (!isLeaving)
      navigate(ModalStackEnum.NoContentScreen, { screen: topRoute(), ...(serverError && { serverError }) });
  });
  useEffect(() => {
    if (failure) log();
  }, [failure, name]);
  useEffect(() => {
    if (isToShow) show();
  }, [isToShow, failure]);
}
