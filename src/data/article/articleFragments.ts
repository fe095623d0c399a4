import { gql } from '../gql';
import type { ArticleFragment } from '../types';

export const ARTICLE_FRAGMENT = gql<ArticleFragment>`
  fragment ArticleFragment on Article {
    id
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
    title
    slug
    url
    bookmark {
      created_at
    }
  }
`;
