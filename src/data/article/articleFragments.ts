import { gql } from '../gql';
import type { ArticleDetailsFragment, ArticleFragment } from '../types';

/** Without id and title, which feeds ask for by other names. */
export const ARTICLE_DETAILS_FRAGMENT = gql<ArticleDetailsFragment>`
  fragment ArticleDetailsFragment on Article {
    headerImage {
      url(
        transform: {
          width: "351"
          height: "220"
          quality: "95"
          cornerRadius: 0
          resizeStrategy: FILL
          resizeFocus: CENTER
          backgroundColor: "#FFFFFF"
          format: PNG
        }
      )
    }
    slug
    url
    bookmark {
      created_at
    }
  }
`;

export const ARTICLE_FRAGMENT = gql<ArticleFragment>`
  fragment ArticleFragment on Article {
    id
    title
    ...ArticleDetailsFragment
  }
  ${ARTICLE_DETAILS_FRAGMENT}
`;
