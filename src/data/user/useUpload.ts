import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { uploadFile } from '@/platform/uploadFile';
import type { ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { mutate, RefusedError } from '../change/changeRecord';
import { REMOVE_PROFILE_PHOTO, UPLOAD_PROFILE_PICTURE_MUTATION } from './userDocuments';

const showPicture = ({ cache }: ApolloClient, userId: string, picture: string | null) =>
  cache.modify({
    id: cache.identify({ __typename: 'User', id: userId }),
    fields: { picture: () => picture },
  });

/** Uploads a picked picture and updates it wherever the user is shown. Does nothing without a new picture. */
export function useUpload() {
  const client = useApolloClient();
  return useCallback(
    async ({ path, mime, filename }: ProfileImage, userId: string) => {
      if (!path || path === 'NONE') return;
      const file = await uploadFile({ path, mime, name: filename || `picture-${Date.now()}` });
      const { data } = await client.mutate({ mutation: UPLOAD_PROFILE_PICTURE_MUTATION, variables: { file } });
      const { success, url } = data?.uploadProfilePicture ?? {};
      if (success === false) throw new RefusedError();
      if (url) showPicture(client, userId, url);
    },
    [client],
  );
}

export function useRemovePicture() {
  const client = useApolloClient();
  return async (userId: string) => {
    await mutate(client, REMOVE_PROFILE_PHOTO, {});
    showPicture(client, userId, null);
  };
}
