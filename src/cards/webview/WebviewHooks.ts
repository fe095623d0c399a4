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

/** Null while nobody is signed in. */
const useJorivaCredentials = (): Tokens => {
  const credentials = useASelector(({ auth }) => ('credentials' in auth.state ? auth.state.credentials : undefined));
  return { idToken: credentials?.idToken || null, accessToken: credentials?.accessToken || null };
};

/** The route's address, but only after the screen has opened: loading would make the animation stutter. */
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

/** A local copy of the PDF that is open, for sharing. */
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

/** Android's web view can't show PDFs: another app opens them, and here they are only fetched for sharing. */
function useForeignPdf(uri: string | undefined, follow: (address: string) => void) {
  const pdf = Platform.OS === 'android' && uri && isPdf(uri) ? uri : undefined;
  const fetchCopy = useEffectEvent(follow);
  useEffect(() => {
    if (pdf) fetchCopy(pdf);
  }, [pdf]);
  return pdf;
}

// Pages' logs would otherwise appear in the phone's log.
const SILENCE_CONSOLE = `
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
    openPdf: pdf && (() => void Linking.openURL(pdf).catch(() => {})), // without an app for PDFs, the share button remains
    goBack: onClose ?? navigation.goBack,
    navigate: {
      back: () => ref.current?.goBack(),
      forward: () => ref.current?.goForward(),
      reload: () => ref.current?.reload(),
    },
    view: {
      ref,
      source: pdf ? undefined : uri ? { uri } : html ? { html, baseUrl } : undefined,
      incognito: !tokens.accessToken, // otherwise the last member's cookies would be sent
      injectedJavaScript: SILENCE_CONSOLE,
      onMessage: () => {}, // without a handler, pages can't post messages
      onLoadEnd: () => setHasLoaded(true), // also after an error, which the web view shows itself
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
