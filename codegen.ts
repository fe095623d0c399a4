/*
 * Turns the server's schema and the app's GraphQL documents into three TypeScript files: the
 * enums, the possible types, and the types of the operations. The last of these declares no enums
 * itself but imports them from the first, as '@/base/enums'.
 */
import type { CodegenConfig } from '@graphql-codegen/cli';

/**
 * Shared by both outputs that name enums: with different settings, the operation types could refer
 * to enums that the enums file spells otherwise.
 */
const names = { typeNames: 'change-case-all#upperCaseFirst', enumValues: 'keep' };

const config: CodegenConfig = {
  schema: 'server/schema.graphql',
  documents: 'src/data/*/*{Documents,Fragments}.ts',
  generates: {
    'src/base/enums.ts': {
      plugins: ['typescript'],
      config: { onlyEnums: true, enumsAsConst: true, namingConvention: names },
    },
    'src/services/graphql/possibleTypes.ts': { plugins: ['./scripts/possible-types.js'] },
    'src/data/types.ts': {
      plugins: ['typescript', 'typescript-operations'],
      config: {
        onlyOperationTypes: true,
        avoidOptionals: { field: true },
        namingConvention: names,
        dedupeOperationSuffix: true,
        enumValues: '@/base/enums',
        useTypeImports: true,
        inlineFragmentTypes: 'combine',
        scalars: {
          ID: 'string',
          DateTime: 'string',
          BHAggregate: 'number | { value?: string | null; count?: number | null }[]',
          BHAnswer: 'string | string[]',
          ReactionCounts: 'Partial<Record<ReactionType, number>>',
          Upload: 'unknown',
        },
      },
    },
  },
};

export default config;
