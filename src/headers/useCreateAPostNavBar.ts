import { makeBarStore } from './barStore';

type CreateAPostOptions = {
  onPress?: () => void;
  onPostIsEnabled?: boolean;
  /** It is on its way: who leaves now loses nothing. */
  isBusy?: boolean;
  /** "UPDATE" for a post that is there already. */
  operation?: 'CREATE' | 'UPDATE';
  /** Whether something has been typed: a link that would close the form then asks first. */
  isChanged?: boolean;
  /** Forgets what has been typed. */
  onDiscard?: () => void;
};

export const createAPostOptions = makeBarStore<CreateAPostOptions>({});

/** Sets what the buttons of `CreateAPostNavBar` do, and whether they can be pressed. */
export const useCreateAPostNavBar: (options: CreateAPostOptions) => void = createAPostOptions.useTell;
