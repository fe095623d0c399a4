/** How many groups and posts the home feed shows, until the member asks for more. */
export const HOME_GROUPS_LIMIT = 5;
export const HOME_POSTS_LIMIT = 5;
/** The page size of the new home feed. */
export const NEW_HOME_FEED_LIMIT = 15;
/** The longest reply, in characters. */
export const HOME_REPLY_CHAR_LIMIT = 1000;
