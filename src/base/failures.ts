// What members read when something fails, wherever there is nothing more to say.
export const LOADING_FAILED = 'We’re having trouble loading this right now.';
export const ACTION_FAILED = 'We’re having trouble completing this action right now. Please try again later.';
export const TRY_AGAIN = 'Something went wrong. Please try again.';
export const SIGN_UP_FAILED = 'Couldn’t sign up, please try again.';
