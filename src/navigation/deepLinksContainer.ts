import { useCallback } from 'react';
import { createContainer } from '@/base/createContainer';
import { isDeepLink, isWebPage, parseDeepLink } from './deepLinks';
import { useNavigate } from './navigate';
import { ModalStackEnum } from './routes';

type DeepLinks = {
  /** Opens the place that a link stands for. Never throws. */
  onDeepLink: (link: string) => void;
};

/** Filled by the shell, since screens find links but may not import what opens them. */
export const deepLinksContainer = createContainer((links: DeepLinks) => links);

const inert: DeepLinks = { onDeepLink: () => {} };

/** Stories and tests have no shell: links do nothing there. */
export const useDeepLink = () => deepLinksContainer.useOptionalContainer() ?? inert;

/** Members' texts may hold any link, but none may open the testers' tools. */
const isForTesters = (link: string) => {
  const type = parseDeepLink(link, true)?.type;
  return type === 'storybook' || type === 'performance-test';
};

/** Returns the function that opens a link in a text: the app's own links in the app, web pages in the web view. */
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
