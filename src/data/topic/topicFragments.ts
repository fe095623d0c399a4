/*
 * Names the topic fields that queries select and topic mappers read.
 */
import { gql } from '../gql';
import type { TopicFragment } from '../types';

export const TOPIC_FRAGMENT = gql<TopicFragment>`
  fragment TopicFragment on Topic {
    id
    created_at
    is_user_subscribed
    name
    updated_at
    is_ltd
  }
`;
