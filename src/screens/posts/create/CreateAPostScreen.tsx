/*
 * Shows a spinner until the group's basics are there, then hands the form state to `PostForm`,
 * which may post only when there is both a text and a title.
 */
import { InlineSpinner } from '@/design/InlineSpinner';
import { PostForm } from '../form/PostForm';
import { useCreateAPost } from './CreateAPostHooks';

/** `testGroupId`: for stories, which have no route parameters. */
export function CreateAPostScreen({ testGroupId }: { testGroupId?: string }) {
  const { basicsLoading, hasText, onCreatePost, ...form } = useCreateAPost(testGroupId);
  if (basicsLoading) return <InlineSpinner show />;
  return (
    <PostForm
      {...form}
      operation="CREATE"
      hasTitle
      hasType
      isComplete={hasText && !!form.draft.title}
      onPost={onCreatePost}
    />
  );
}
