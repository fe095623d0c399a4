/** What `loadLimitForKinds` in the store begins with. No feed goes by it: each has pages of its own size. */
export const HOME_GROUPS_LIMIT = 5;
export const HOME_POSTS_LIMIT = 5;
/** The page size of the new home feed. */
export const NEW_HOME_FEED_LIMIT = 15;
/** The longest reply, in characters. */
export const HOME_REPLY_CHAR_LIMIT = 1000;
