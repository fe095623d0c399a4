import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking, Platform } from 'react-native';
import type { WebViewNavigation } from 'react-native-webview';
import { getUniqueId } from '@/analytics/installId';
import { isWebPage } from '@/navigation/deepLinks';
import { useParams } from '@/navigation/hooks';
import { download, sharePdf } from '@/platform/files';
import type { WebView } from '@/platform/WebView';
import { useASelector } from '@/store/useASelector';
import { markAddress, signInScript, type Tokens } from './ownSite';
import { isPdf, pdfName } from './pdf';

export type PageProps = { link?: string; html?: string; baseUrl?: string };

/** The member's tokens; null when nobody is signed in. */
export const useJorivaCredentials = (): Tokens => {
  const credentials = useASelector(({ auth }) => ('credentials' in auth.state ? auth.state.credentials : undefined));
  return { idToken: credentials?.idToken || null, accessToken: credentials?.accessToken || null };
};

/** The page that the route asks for. It waits for the screen to have slid in, which loading would make stutter. */
function useRouteAddress(uri: string) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => navigation.addListener('transitionEnd', () => setIsOpen(true)), [navigation]);

  const [address, setAddress] = useState<string>();
  useEffect(() => {
    if (!isOpen || !uri || !isWebPage(uri)) return;
    void getUniqueId()
      .then((id) => markAddress(uri, id))
      .catch(() => uri)
      .then(setAddress);
  }, [isOpen, uri]);
  return address;
}

/** The local copy of the PDF on show, for sharing. */
function usePrintable() {
  const [printable, setPrintable] = useState<string | null>(null);
  const shown = useRef('');
  const follow = (address: string) => {
    if (address === shown.current) return;
    shown.current = address;
    setPrintable(null);
    if (!isPdf(address)) return;
    const show = (file: string) => address === shown.current && setPrintable(file);
    download(address, pdfName(address)).then(show, () => {});
  };
  return { printable, follow, onShare: () => void (printable && sharePdf(printable)) };
}

/** Android's web view shows no PDFs: the address of one is for another app, and only its copy is fetched here. */
function useForeignPdf(uri: string | undefined, follow: (address: string) => void) {
  const pdf = Platform.OS === 'android' && uri && isPdf(uri) ? uri : undefined;
  const fetchCopy = useEffectEvent(follow);
  useEffect(() => {
    if (pdf) fetchCopy(pdf);
  }, [pdf]);
  return pdf;
}

// Keeps what pages log out of the phone's own log.
const CONSOLE = `
for (const [name, key] of [['log', 'consoleLog'], ['warn', 'consoleWarn'], ['error', 'consoleError']])
  console[name] = (...values) => window.ReactNativeWebView.postMessage(JSON.stringify({ [key]: values }));
true;`;

export function useWebview({ link, html, baseUrl }: PageProps, onClose?: () => void) {
  const navigation = useNavigation();
  const { uri: asked = '' } = useParams<'WebviewScreen'>();
  const routeAddress = useRouteAddress(asked);
  const uri = link ?? routeAddress;
  const tokens = useJorivaCredentials();
  const [hasLoaded, setHasLoaded] = useState(false);
  const ref = useRef<WebView>(null);
  const [nav, setNav] = useState({ canGoBack: false, canGoForward: false });
  const { printable, follow, onShare } = usePrintable();
  const pdf = useForeignPdf(uri, follow);

  return {
    nav,
    isLoading: !hasLoaded && !pdf && !!(link || html || isWebPage(asked)),
    printable,
    onShare,
    openPdf: pdf && (() => void Linking.openURL(pdf).catch(() => {})), // without such an app, sharing is left
    goBack: onClose ?? navigation.goBack,
    navigate: {
      back: () => ref.current?.goBack(),
      forward: () => ref.current?.goForward(),
      reload: () => ref.current?.reload(),
    },
    view: {
      ref,
      source: pdf ? undefined : uri ? { uri } : html ? { html, baseUrl } : undefined,
      incognito: !tokens.accessToken, // or the last member's cookies would go along
      injectedJavaScript: CONSOLE,
      onMessage: () => {}, // pages could not post without it
      onLoadEnd: () => setHasLoaded(true), // or failed: then the web view says so
      onLoad: ({ nativeEvent }: { nativeEvent: { url: string } }) => {
        const script = signInScript(nativeEvent.url, tokens);
        if (script) ref.current?.injectJavaScript(script);
      },
      onNavigationStateChange: ({ url, canGoBack, canGoForward }: WebViewNavigation) => {
        setNav({ canGoBack, canGoForward });
        follow(url);
      },
    },
  };
}
