import { makeBarStore } from './barStore';

export type RequestOptions = { onPress?: () => void; enabled?: boolean; loading?: boolean };

export const requestOptions = makeBarStore<RequestOptions>({});

/** Says what "Submit" does in the bar above a request to join a group, and whether it may. */
export const useRequestNavbar: (options: RequestOptions) => void = requestOptions.useTell;
