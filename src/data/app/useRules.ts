import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import type { ServiceId } from '@/base/enums';
import { useMappedQueryV2 } from '../query/mappedQuery';
import type { TermsOfServiceFragment, TermsOfServiceQuery } from '../types';
import { TERMS_OF_SERVICE_QUERY } from './appDocuments';

export type TermsOfService = { id: string; title: string; parts: { title: string; body: string }[] };

const cleanTermsOfServiceV2 = (terms?: TermsOfServiceFragment | null): TermsOfService => ({
  id: terms?.id ?? '',
  title: terms?.title ?? '',
  parts: (terms?.parts ?? []).map((part) => ({ title: part?.title ?? '', body: part?.body ?? '' })),
});

const nothing = cleanTermsOfServiceV2();
const map = ({ data }: { data?: TermsOfServiceQuery }) => data && cleanTermsOfServiceV2(data.termsOfService);

/** The rules of the community or of its groups; an empty list while they load. */
export const useRules = (serviceId: ServiceId) =>
  useMappedQueryV2(map, TERMS_OF_SERVICE_QUERY, { name: 'TermsOfService', variables: { serviceId } }).mappedData ??
  nothing;

/** Loads the rules before the screen that shows them. */
export function usePreloadRules(serviceId: ServiceId) {
  const client = useApolloClient();
  useEffect(() => {
    client.query({ query: TERMS_OF_SERVICE_QUERY, variables: { serviceId } }).catch(() => {}); // if it fails, the screen loads them
  }, [client, serviceId]);
}
