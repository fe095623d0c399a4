/** Why a user can't join a group, or can't yet. */
export const RestrictedErrorEnum = { Location: 0, Invalid: 1, Review: 2, Cancel: 3 } as const;
/**
 * The union 0 | 1 | 2 | 3, taken from the object so that a new reason joins it by itself.
 */
type RestrictedError = (typeof RestrictedErrorEnum)[keyof typeof RestrictedErrorEnum];

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /**
     * `Location` is 0, so compare `error` with the constants; a truth test would miss it.
     */
    RestrictedModal: { error: RestrictedError };
  }
}

/**
 * `message` is optional because the question about cancelling has a title alone.
 */
type Text = { title: string; message?: string; buttonText: string };

/**
 * `Record` requires an entry for each reason: one added without its text won't compile.
 */
export const restrictedTexts: Record<RestrictedError, Text> = {
  [RestrictedErrorEnum.Location]: {
    title: 'Sorry — locals only!',
    message:
      "We're building local communities by zip code. Please double-check that you entered your zip code correctly, and check back soon for a group near you.",
    buttonText: 'OK',
  },
  [RestrictedErrorEnum.Invalid]: {
    title: 'Sorry — something went wrong!',
    message: 'Please double-check that you input the access code correctly. ',
    buttonText: 'OK',
  },
  [RestrictedErrorEnum.Review]: {
    title: 'Thank you!',
    message: 'Your request is being reviewed by the group administrators.',
    buttonText: 'OK',
  },
  [RestrictedErrorEnum.Cancel]: { title: 'Are you sure?', buttonText: 'Yes, cancel my membership request' },
};
