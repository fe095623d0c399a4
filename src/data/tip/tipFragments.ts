import { gql } from '../gql';
import type { BHTipFragment } from '../types';

/**
 * The REST answers have no `__typename`. This fragment gives them one, so that a tip has the same bookmark everywhere.
 */
export const BH_TIP_FRAGMENT = gql<BHTipFragment>`
  fragment BHTipFragment on BHTip {
    id
    saved
    tip_key
  }
`;
