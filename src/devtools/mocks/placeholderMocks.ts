/*
 * Builds fixed mock answers for two user queries and the poll query by pairing each query with a
 * hand-written record. The records go through answer, which gives every request the same variables
 * and wraps the data in the result shape of a mocked response. Nothing here fills in fields, so a
 * field newly selected by one of these queries has to be added to its record by hand.
 */
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import { USER_PUBLIC_PROFILE, USER_SIMPLIFIED } from '@/data/user/userDocuments';
import type { MockedResponse } from './MyMockLink';

/**
 * Both user queries get this one object, so it has to cover the fields that either of them
 * selects.
 */
const userPublicProfile = {
  __typename: 'UserPublicProfile',
  id: '',
  first_name: 'PLACEHOLDER',
  last_name: '',
  expert_display_name: '',
  pronouns: '',
  picture: '',
  headline: null,
  title: null,
  bio: null,
  location: null,
  city: null,
  state: null,
  expert_bio: null,
  expert_group: null,
  email: null,
  is_expert: true,
  is_moderator: false,
  roles: [],
  classifications: [],
};

const richBody = [{ __typename: 'RichBodyElement', content: '', tagged_object2: null }];
const assessment = {
  __typename: 'Assessment',
  id: '',
  current_user_reaction: null,
  reaction_rollup: {},
  questions: [
    {
      __typename: 'AssessmentQuestion',
      prompt: richBody,
      choices: [
        {
          __typename: 'AssessmentChoice',
          body: richBody,
          results: {
            __typename: 'AssessmentChoiceResults',
            recent_voters2: [],
            voted_by_current_user: false,
            votes: 0,
          },
        },
      ],
    },
  ],
  results: { __typename: 'AssessmentResults', total_votes: 0 },
};

/**
 * The key in data must be the root field of the query, which is why callers pass {
 * userPublicProfile } and { assessment }.
 */
const answer = (query: MockedResponse['request']['query'], data: Record<string, unknown>): MockedResponse => ({
  request: { query, variables: { id: '' } },
  result: { type: 'fetch_result', result: { data } },
});

/** Answers for screens that don't know their id yet. */
export const placeholderMocks = [
  answer(USER_SIMPLIFIED, { userPublicProfile }),
  answer(USER_PUBLIC_PROFILE, { userPublicProfile }),
  answer(ASSESSMENT, { assessment }),
];
