import { makeBarStore } from './barStore';

type RequestOptions = { onPress?: () => void; enabled?: boolean; loading?: boolean };

export const requestOptions = makeBarStore<RequestOptions>({});

/** Sets what "Submit" does in `RequestNavbar`, and whether it can be pressed. */
export const useRequestNavbar: (options: RequestOptions) => void = requestOptions.useTell;
