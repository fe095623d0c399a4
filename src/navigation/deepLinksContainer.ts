import { useCallback } from 'react';
import { createContainer } from '@/base/createContainer';
import { isDeepLink, isWebPage, parseDeepLink } from './deepLinks';
import { useNavigate } from './navigate';
import { ModalStackEnum } from './routes';

type DeepLinks = {
  /** Opens the place that a link names. It never fails. */
  onDeepLink: (link: string) => void;
};

/** The shell opens the links; the rooms below it come upon them. */
export const deepLinksContainer = createContainer((links: DeepLinks) => links);

const inert: DeepLinks = { onDeepLink: () => {} };

/** In stories and tests, which have no shell, links lead nowhere. */
export const useDeepLink = () => deepLinksContainer.useOptionalContainer() ?? inert;

/** What anybody may write must not replace the app by the testers' tools. */
const isForTesters = (link: string) => {
  const type = parseDeepLink(link, true)?.type;
  return type === 'storybook' || type === 'performance-test';
};

/** Gives what opens a link found in a text: places of the app in the app, pages in the web view. */
export function useTextLinkNavigate() {
  const navigate = useNavigate();
  const { onDeepLink } = useDeepLink();
  return useCallback(
    (uri: string) => {
      if (isDeepLink(uri) && !isForTesters(uri)) return onDeepLink(uri);
      if (isWebPage(uri)) navigate(ModalStackEnum.WebviewScreen, { uri }, false);
    },
    [navigate, onDeepLink],
  );
}
