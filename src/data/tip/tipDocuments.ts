import { gql } from '../gql';
import type {
  GetBHHomeFeedQuery,
  GetSavedTipsQuery,
  GetSavedTipsQueryVariables,
  RemoveTipMutation,
  RemoveTipMutationVariables,
  SaveTipMutation,
  SaveTipMutationVariables,
} from '../types';
import { BH_TIP_FRAGMENT } from './tipFragments';

export const BH_GET_SAVED_TIPS = gql<GetSavedTipsQuery, GetSavedTipsQueryVariables>`
  query GetSavedTips($skip: Int, $limit: Int) {
    getSavedTips(skip: $skip, limit: $limit)
      @rest(type: "BHTipList", path: "/behavioral-health/v1/tips?skip={args.skip}&limit={args.limit}") {
      items {
        ...BHTipFragment
        notes {
          id
          note
        }
      }
      skip
      limit
      count
      total
    }
  }
  ${BH_TIP_FRAGMENT}
`;

export const BH_HOME_FEED = gql<GetBHHomeFeedQuery>`
  query GetBHHomeFeed {
    getBHHomeFeed @rest(type: "BHHomeFeed", path: "/behavioral-health/v1/home") {
      items {
        type
        group_id
        feature_key
        modules {
          module_key
          response_timestamp
        }
        items {
          ...BHTipFragment
        }
        group {
          color
          name
          num_members
          tile_img
        }
      }
    }
  }
  ${BH_TIP_FRAGMENT}
`;

export const SAVE_TIP = gql<SaveTipMutation, SaveTipMutationVariables>`
  mutation SaveTip($tip_id: Int!) {
    saveTip(tip_id: $tip_id)
      @rest(type: "BHTipList", path: "/behavioral-health/v1/tips/{args.tip_id}", method: "POST") {
      count
    }
  }
`;

export const REMOVE_TIP = gql<RemoveTipMutation, RemoveTipMutationVariables>`
  mutation RemoveTip($tip_id: Int!) {
    removeTip(tip_id: $tip_id)
      @rest(type: "BHTipList", path: "/behavioral-health/v1/tips/{args.tip_id}", method: "DELETE") {
      count
    }
  }
`;
