/*
 * Opens the edit form for the item in the route and renders nothing if that is neither a post nor
 * a comment. The check comes before `Form` mounts, so its hooks can rely on an editable item.
 */
import { isComment, isPost } from '@/cards/item/contentItem';
import { QuietContext } from '@/data/query/useQueryCare';
import { useParams } from '@/navigation/hooks';
import { PostForm } from '../form/PostForm';
import { useEditAPost, type Editable } from './EditAPostHooks';

export function EditAPostScreen() {
  const { post: item } = useParams<'EditAPostScreen'>();
  if (!isPost(item) && !isComment(item)) return null;
  return (
    <QuietContext value>
      <Form item={item} />
    </QuietContext>
  );
}

const Form = ({ item }: { item: Editable }) => <PostForm operation="UPDATE" {...useEditAPost(item)} />;
