import { InlineSpinner } from '@/design/InlineSpinner';
import { PostForm } from '../form/PostForm';
import { useCreateAPost } from './CreateAPostHooks';

/** Where members write a new post. `testGroupId`: for stories, whose route names no group. */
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
