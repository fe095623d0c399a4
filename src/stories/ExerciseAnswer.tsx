import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { ReactNode } from 'react';
import { answerFromExercises } from '@/devtools/mocks/exercises';
import { Services } from './surroundings';

type Props<Data, Variables> = {
  query: TypedDocumentNode<Data, Variables>;
  /** Makes the story's answer out of the stored one. */
  change: (data: Data) => Data;
  children: ReactNode;
};

/** Gives a story services of its own, in which the exercises answer one query otherwise. */
export const ExerciseAnswer = <Data, Variables extends OperationVariables>(props: Props<Data, Variables>) => {
  const { query, change, children } = props;
  const answer = async (variables: Record<string, unknown>) => ({
    data: change(answerFromExercises(query, variables).data as Data) as Record<string, unknown>,
  });
  return (
    <Services
      answers={[
        { request: { query, variables: () => true }, result: { type: 'fetch_result_promise', promise: answer } },
      ]}
    >
      {children}
    </Services>
  );
};
