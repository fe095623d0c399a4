import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SvgMarkup, type SvgMarkupProps } from '@/platform/SvgMarkup';
import { settings } from '@/services/settings';
import { useSvgAction } from '@/store/svg/svg';
import { useASelector } from '@/store/useASelector';

/** The SVG text at an address, fetched once and kept in the store. */
export function useSvg(address?: string | null) {
  const svgXml = useASelector(({ svg }) => (address ? svg[address] : undefined));
  const store = useSvgAction('store');
  const [failed, setFailed] = useState<string>();

  useEffect(() => {
    if (svgXml || !address) return;
    let isWanted = true;
    const fill = async () => {
      const xml = await load(address).catch(() => undefined);
      if (!isWanted) return;
      if (xml) store({ id: address, xml });
      else setFailed(address); // its place stays empty
    };
    void fill();
    return () => {
      isWanted = false;
    };
  }, [address, svgXml, store]);

  return { svgXml, svgLoading: !!address && !svgXml && failed !== address };
}

async function load(address: string) {
  if (address.startsWith('data:image/svg+xml')) return onlySvg(atob(address.split(',')[1] ?? ''));
  const xml = await fetchSvg(address);
  // The phones' renderer ignores style sheets and would draw such a picture all black.
  return xml?.includes('text/css') ? fetchSvg(`${settings.assetsRoot}/invalid_svg.svg`) : xml;
}

async function fetchSvg(address: string) {
  const answer = await fetch(address);
  return answer.ok ? onlySvg(await answer.text()) : undefined;
}

const onlySvg = (text: string) => (text.includes('<svg') ? text : undefined);

/** Draws the SVG at an address. Its place stays empty until it is there. */
export function SvgUri({ uri, ...rest }: Omit<SvgMarkupProps, 'xml'> & { uri?: string | null }) {
  const { svgXml } = useSvg(uri);
  if (svgXml) return <SvgMarkup xml={svgXml} {...rest} />;
  const { width, height, style, testID } = rest;
  return <View testID={testID} style={[{ width, height } as object, style]} />;
}
