import { gql } from '../gql';
import type {
  ArticleQuery,
  ArticleQueryVariables,
  BookmarkArticleMutation,
  BookmarkArticleMutationVariables,
  NewAtMirravelQuery,
  SavedArticlesQuery,
  SavedArticlesQueryVariables,
  UnbookmarkArticleMutation,
  UnbookmarkArticleMutationVariables,
} from '../types';
import { ARTICLE_FRAGMENT } from './articleFragments';

export const ARTICLE_QUERY = gql<ArticleQuery, ArticleQueryVariables>`
  query ArticleQuery($articleId: ID!) {
    article(id: $articleId) {
      ...ArticleFragment
    }
  }
  ${ARTICLE_FRAGMENT}
`;

export const SAVED_ARTICLES = gql<SavedArticlesQuery, SavedArticlesQueryVariables>`
  query SavedArticles($skip: Int, $limit: Int) {
    savedArticles(skip: $skip, limit: $limit) {
      items {
        ...ArticleFragment
      }
    }
  }
  ${ARTICLE_FRAGMENT}
`;

export const NEW_AT_MIRRAVEL = gql<NewAtMirravelQuery>`
  query NewAtMirravel {
    newAtMirravel(limit: 2) {
      skip
      limit
      items {
        ...ArticleFragment
      }
    }
  }
  ${ARTICLE_FRAGMENT}
`;

export const BOOKMARK_ARTICLE = gql<BookmarkArticleMutation, BookmarkArticleMutationVariables>`
  mutation BookmarkArticle($id: String!) {
    bookmarkArticle(articleId: $id) {
      id
      bookmark {
        created_at
      }
    }
  }
`;

/** The same field saves and unsaves: it toggles the bookmark. */
export const UNBOOKMARK_ARTICLE = gql<UnbookmarkArticleMutation, UnbookmarkArticleMutationVariables>`
  mutation UnbookmarkArticle($id: String!) {
    bookmarkArticle(articleId: $id) {
      id
      bookmark {
        created_at
      }
    }
  }
`;
