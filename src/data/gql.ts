import type { TypedDocumentNode } from '@apollo/client';
import { Kind, parse, type DefinitionNode, type DocumentNode } from 'graphql';

/**
 * A GraphQL document with the fragments that it names.
 * Parsing all of them would hold up the start, so each waits for its first use.
 */
export function gql<Answer, Variables extends Record<string, unknown> = Record<string, never>>(
  texts: TemplateStringsArray,
  ...fragments: DocumentNode[]
): TypedDocumentNode<Answer, Variables> {
  const document: DocumentNode = {
    kind: Kind.DOCUMENT,
    get definitions(): DefinitionNode[] {
      const own = parse(texts.join(''), { noLocation: true }).definitions;
      // A set: a fragment that is reached along two paths is sent once.
      const value = [...new Set([...own, ...fragments.flatMap((fragment) => fragment.definitions)])];
      // A plain field from now on: whoever changes a copy of the document writes to it.
      Object.defineProperty(document, 'definitions', { value, writable: true });
      return value;
    },
  };
  return document;
}
