import { useMappedQueryArrayV2, useMappedQueryV2 } from '@/data/query/mappedQuery';
import { cleanPrintableDownloadsV2, cleanResourceSectionV2 } from '@/data/resource/printableMapper';
import { PRINTABLE_DOWNLOADS } from '@/data/resource/resourceDocuments';
import type { PrintableDownloadsQuery } from '@/data/types';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { useResourceBar } from '../parts/useResourceBar';

type Result = { data?: PrintableDownloadsQuery };
const readRows = ({ data }: Result) => cleanPrintableDownloadsV2(data?.rcPrintableDownloads?.items);
const readSection = ({ data }: Result) => cleanResourceSectionV2(data?.rcPrintableDownloads);

export function usePrintableDownloads() {
  const { slug = '' } = useParams<'PrintableDownloadsScreen'>();
  const { goBack } = useMergeNavigation();
  const scrolling = useResourceBar('Printable downloads', goBack);
  const options = { name: 'PrintableDownloads', handleFullScreenError: true };
  const list = useMappedQueryArrayV2(readRows, PRINTABLE_DOWNLOADS, {
    ...options,
    variables: { limit: 100, section: slug },
  });
  const header = useMappedQueryV2(readSection, PRINTABLE_DOWNLOADS, {
    ...options,
    variables: { limit: 1, section: slug },
  });
  return { printable: list.mappedData, loading: list.loading, section: header.mappedData, scrolling };
}
