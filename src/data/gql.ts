import type { TypedDocumentNode } from '@apollo/client';
import { Kind, parse, type DefinitionNode, type DocumentNode } from 'graphql';

/**
 * A GraphQL document with the fragments it uses. Parsed on first use, since parsing all of them would slow the start.
 */
export function gql<Answer, Variables extends Record<string, unknown> = Record<string, never>>(
  texts: TemplateStringsArray,
  ...fragments: DocumentNode[]
): TypedDocumentNode<Answer, Variables> {
  const document: DocumentNode = {
    kind: Kind.DOCUMENT,
    get definitions(): DefinitionNode[] {
      const own = parse(texts.join(''), { noLocation: true }).definitions;
      // A Set, because a fragment may be included along several paths.
      const value = [...new Set([...own, ...fragments.flatMap((fragment) => fragment.definitions)])];
      // Replace the getter by a plain field, which copies of the document can change.
      Object.defineProperty(document, 'definitions', { value, writable: true });
      return value;
    },
  };
  return document;
}
