import { gql } from '../gql';
import type {
  AppStoreVersionQuery,
  SendAppFeedbackMutation,
  SendAppFeedbackMutationVariables,
  TermsOfServiceFragment,
  TermsOfServiceQuery,
  TermsOfServiceQueryVariables,
} from '../types';

const TERMS_OF_SERVICE_FRAGMENT = gql<TermsOfServiceFragment>`
  fragment TermsOfServiceFragment on TermsOfService {
    id
    title
    parts {
      title
      body
    }
  }
`;

export const TERMS_OF_SERVICE_QUERY = gql<TermsOfServiceQuery, TermsOfServiceQueryVariables>`
  query TermsOfService($serviceId: ServiceId!) {
    termsOfService(id: $serviceId) {
      ...TermsOfServiceFragment
    }
  }
  ${TERMS_OF_SERVICE_FRAGMENT}
`;

export const APPSTORE_VERSION = gql<AppStoreVersionQuery>`
  query AppStoreVersion {
    currentAppStoreVersions {
      apple_appstore
      google_play
    }
  }
`;

export const SEND_APP_FEEDBACK = gql<SendAppFeedbackMutation, SendAppFeedbackMutationVariables>`
  mutation SendAppFeedback($feedback: SendAppFeedbackInput!) {
    sendAppFeedback(input: $feedback)
  }
`;
