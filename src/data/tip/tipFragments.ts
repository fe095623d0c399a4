import { gql } from '../gql';
import type { BHTipFragment } from '../types';

/** Names the record's type, which the answers leave out: a tip then shows the same bookmark everywhere. */
export const BH_TIP_FRAGMENT = gql<BHTipFragment>`
  fragment BHTipFragment on BHTip {
    id
    saved
    tip_key
  }
`;
