import { ARTICLE_FRAGMENT } from '../article/articleFragments';
import { gql } from '../gql';
import { TOPIC_FRAGMENT } from '../topic/topicFragments';
import type {
  BehaviorCoachDataQuery,
  BehaviorCoachTipsQuery,
  BehaviorCoachTipsQueryVariables,
  JorivaGuideFragment,
  JorivaGuideQuery,
  JorivaGuideQueryVariables,
  LTDBehaviorFragment,
  LTDTipMinimalResourceLinkFragment,
  LTDTipResourceLinkFragment,
  LTDTipsFragment,
  MinimalResourceCenterLTDFragment,
  PrintableDownloadsQuery,
  PrintableDownloadsQueryVariables,
  ResourceCenterFullLTDQuery,
  ResourceCenterFullLTDQueryVariables,
  ResourceCenterLTDFragment,
  ResourceCenterLTDsQuery,
} from '../types';

const MINIMAL_RESOURCE_CENTER_LTD_FRAGMENT = gql<MinimalResourceCenterLTDFragment>`
  fragment MinimalResourceCenterLTDFragment on LTD {
    id
    title
    description
    thumbnail_img
    hero_img
  }
`;

const LTD_TIP_RESOURCE_LINK_FRAGMENT = gql<LTDTipResourceLinkFragment>`
  fragment LTDTipResourceLinkFragment on ResourceLink {
    id
    url
    link_text
    article {
      ...ArticleFragment
    }
  }
  ${ARTICLE_FRAGMENT}
`;

const LTD_TIP_MINIMAL_RESOURCE_LINK_FRAGMENT = gql<LTDTipMinimalResourceLinkFragment>`
  fragment LTDTipMinimalResourceLinkFragment on ResourceLink {
    id
    url
    link_text
  }
`;

const LTD_BEHAVIOR_FRAGMENT = gql<LTDBehaviorFragment>`
  fragment LTDBehaviorFragment on Behavior {
    id
    title
    description
    links {
      items {
        ...LTDTipResourceLinkFragment
      }
    }
  }
  ${LTD_TIP_RESOURCE_LINK_FRAGMENT}
`;

const LTD_TIPS_FRAGMENT = gql<LTDTipsFragment>`
  fragment LTDTipsFragment on Tip {
    id
    title
    description
    links {
      items {
        ...LTDTipMinimalResourceLinkFragment
      }
    }
  }
  ${LTD_TIP_MINIMAL_RESOURCE_LINK_FRAGMENT}
`;

const RESOURCE_CENTER_LTD_FRAGMENT = gql<ResourceCenterLTDFragment>`
  fragment ResourceCenterLTDFragment on LTD {
    id
    title
    description
    hero_img
    tips {
      items {
        ...LTDTipsFragment
      }
    }
    behaviors {
      items {
        ...LTDBehaviorFragment
      }
    }
    dive_deeper_links {
      items {
        ...LTDTipResourceLinkFragment
      }
    }
  }
  ${LTD_TIPS_FRAGMENT}
  ${LTD_BEHAVIOR_FRAGMENT}
  ${LTD_TIP_RESOURCE_LINK_FRAGMENT}
`;

export const RESOURCE_CENTER_LTDS = gql<ResourceCenterLTDsQuery>`
  query ResourceCenterLTDs {
    ltds {
      items {
        ...MinimalResourceCenterLTDFragment
      }
    }
  }
  ${MINIMAL_RESOURCE_CENTER_LTD_FRAGMENT}
`;

export const RESOURCE_CENTER_FULL_LTD = gql<ResourceCenterFullLTDQuery, ResourceCenterFullLTDQueryVariables>`
  query ResourceCenterFullLTD($id: ID!) {
    ltd(id: $id) {
      ...ResourceCenterLTDFragment
    }
  }
  ${RESOURCE_CENTER_LTD_FRAGMENT}
`;

/** A section of printables. With `limit` 1 it loads little more than the section's header. */
export const PRINTABLE_DOWNLOADS = gql<PrintableDownloadsQuery, PrintableDownloadsQueryVariables>`
  query PrintableDownloads($limit: Int = 100, $section: String = "printable-downloads") {
    rcPrintableDownloads(skip: 0, limit: $limit, section: $section) {
      skip
      limit
      items {
        id
        topic
        section {
          title
          description
          image_url
          slug
        }
        links {
          items {
            ...LTDTipResourceLinkFragment
          }
        }
      }
    }
  }
  ${LTD_TIP_RESOURCE_LINK_FRAGMENT}
`;

export const BEHAVIOR_COACH_DATA = gql<BehaviorCoachDataQuery>`
  query BehaviorCoachData {
    behaviorCoachInitData {
      ages {
        value
        text
      }
      behaviors {
        value
        text
      }
    }
  }
`;

export const BEHAVIOR_COACH_TIPS = gql<BehaviorCoachTipsQuery, BehaviorCoachTipsQueryVariables>`
  query BehaviorCoachTips($age: String!, $behavior: String!) {
    behaviorCoachTips(age: $age, behavior: $behavior) {
      tips {
        items {
          ...LTDTipsFragment
        }
      }
      links {
        items {
          ...LTDTipMinimalResourceLinkFragment
        }
      }
    }
  }
  ${LTD_TIPS_FRAGMENT}
  ${LTD_TIP_MINIMAL_RESOURCE_LINK_FRAGMENT}
`;

const JORIVA_GUIDE_FRAGMENT = gql<JorivaGuideFragment>`
  fragment JorivaGuideFragment on JorivaGuide {
    id
    topic {
      ...TopicFragment
    }
  }
  ${TOPIC_FRAGMENT}
`;

export const JORIVA_GUIDE = gql<JorivaGuideQuery, JorivaGuideQueryVariables>`
  query JorivaGuide($id: ID!) {
    jorivaGuide(id: $id) {
      ...JorivaGuideFragment
    }
  }
  ${JORIVA_GUIDE_FRAGMENT}
`;
