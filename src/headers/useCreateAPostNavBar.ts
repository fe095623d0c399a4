import { makeBarStore } from './barStore';

export type CreateAPostOptions = {
  onPress?: () => void;
  onPostIsEnabled?: boolean;
  /** "UPDATE" for a post that is there already. */
  operation?: 'CREATE' | 'UPDATE';
};

export const createAPostOptions = makeBarStore<CreateAPostOptions>({});

/** Says what "Post" does in the bar above a post being written, and whether it may. */
export const useCreateAPostNavBar: (options: CreateAPostOptions) => void = createAPostOptions.useTell;
