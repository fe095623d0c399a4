/*
 * Runs a query document against plain records, without a schema. From the root down, pick reads
 * the selected fields of each record, with fieldsOf to unfold fragments and argumentsOf to prepare
 * the input of fields that are functions. Such a function runs only when its field is selected, so
 * records may refer to each other in circles.
 */
import {
  Kind,
  valueFromASTUntyped,
  type DocumentNode,
  type FieldNode,
  type FragmentDefinitionNode,
  type OperationDefinitionNode,
  type SelectionNode,
} from 'graphql';

type Variables = Record<string, unknown>;

/** Fields by their names in the schema. Fields with arguments or further records are functions. */
export type MockRecord = Record<string, unknown>;

/** Answers a document from records, with exactly the selected fields; missing ones are null. */
export function answerFrom(root: MockRecord, { definitions }: DocumentNode, variables: Variables) {
  const operation = definitions.find((one): one is OperationDefinitionNode => one.kind === Kind.OPERATION_DEFINITION)!;
  const fragments = new Map(
    definitions
      .filter((one): one is FragmentDefinitionNode => one.kind === Kind.FRAGMENT_DEFINITION)
      .map((fragment) => [fragment.name.value, fragment]),
  );

  /** The selected fields of a record, including those of fragments on its type. */
  const fieldsOf = (record: MockRecord, selections: readonly SelectionNode[]): FieldNode[] =>
    selections.flatMap((selection) => {
      if (selection.kind === Kind.FIELD) return selection;
      const fragment = selection.kind === Kind.INLINE_FRAGMENT ? selection : fragments.get(selection.name.value)!;
      // The condition must equal the record's own __typename. One that names an interface or union
      // doesn't match the types that belong to it.
      const type = fragment.typeCondition?.name.value;
      return !type || type === record.__typename ? fieldsOf(record, fragment.selectionSet.selections) : [];
    });

  const pick = (value: unknown, selections: readonly SelectionNode[]): unknown => {
    if (Array.isArray(value)) return value.map((item) => pick(item, selections));
    // A field without selections gives its value as it is. Undefined becomes null, while 0, false
    // and '' stay.
    if (!value || !selections.length) return value ?? null;
    const record = value as MockRecord;
    const fields = fieldsOf(record, selections);
    return Object.fromEntries(
      fields.map((field) => {
        const key = field.alias?.value ?? field.name.value;
        // A key can occur twice, say as post { id } directly and post { title } in a fragment.
        // Their inner selections are joined, so the one entry that remains in the result has both
        // id and title.
        const within = fields.filter((one) => (one.alias?.value ?? one.name.value) === key);
        const held = record[field.name.value];
        const found = typeof held === 'function' ? held(argumentsOf(field)) : held;
        return [
          key,
          pick(
            found,
            within.flatMap((one) => one.selectionSet?.selections ?? []),
          ),
        ];
      }),
    );
  };

  // A variable that isn't given comes out as undefined, so defaults such as skip = 0 in a record's
  // function apply.
  const argumentsOf = (field: FieldNode) =>
    Object.fromEntries(
      (field.arguments ?? []).map(({ name, value }) => [name.value, valueFromASTUntyped(value, variables)]),
    );

  // The type name lets fragments on Query match at the root.
  return { data: pick({ __typename: 'Query', ...root }, operation.selectionSet.selections) as Variables };
}
