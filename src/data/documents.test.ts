/*
 * Checks the GraphQL documents in this folder, and the cache's list of union members, against the
 * server's schema without a server. Files are picked by name: one that ends in Documents.ts or
 * Fragments.ts may export nothing but documents, since each export becomes a test case.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { InMemoryCache } from '@apollo/client';
import { buildSchema, isUnionType, NoUnusedFragmentsRule, specifiedRules, validate, type DocumentNode } from 'graphql';
import { getInMemoryCacheOptions } from '@/services/graphql/cache';

const schema = buildSchema(readFileSync('server/schema.graphql', 'utf8'));
const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter((file) =>
  /(Documents|Fragments)\.ts$/.test(file),
);
const documents = files.flatMap((file) => Object.entries<DocumentNode>(require(join(__dirname, file))));

// The type generator finds fragments anywhere, but the server needs them in the document.
test.each(documents)('%s can be sent as it is', (_, document) => {
  // `gql` puts a document's own definitions before those of the fragments it includes, so the
  // first one tells the kind. No operation uses a lone fragment, which the rule left out below
  // would report.
  const isFragment = document.definitions[0]!.kind === 'FragmentDefinition';
  const rules = specifiedRules.filter((rule) => !isFragment || rule !== NoUnusedFragmentsRule);
  // The cache adds `__typename` to what is sent, so the check is made on the document with it.
  expect(validate(schema, new InMemoryCache().transformDocument(document), rules)).toEqual([]);
});

test('the cache knows the members of every union', () => {
  const unions = Object.values(schema.getTypeMap()).filter(isUnionType);
  const members = unions.map((union) => [
    union.name,
    union
      .getTypes()
      .map((type) => type.name)
      .toSorted(),
  ]);
  // The order within an array counts here: the cache has to list the members of a union sorted by
  // name.
  expect(getInMemoryCacheOptions().possibleTypes).toEqual(Object.fromEntries(members));
});
