import { useApolloClient } from '@apollo/client/react';
import { Platform } from 'react-native';
import type { ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { mutate } from '../change/changeRecord';
import { REMOVE_PROFILE_PHOTO, UPLOAD_PROFILE_PICTURE_MUTATION } from './userDocuments';

const fileOf = async ({ path = '', mime, filename }: ProfileImage) =>
  Platform.OS === 'web'
    ? (await fetch(path)).blob()
    : { uri: path, type: mime, name: filename ?? `picture-${Date.now()}` };

/** Changes the member's picture, on the server and then wherever it shows. */
export function usePicture(userId: string) {
  const client = useApolloClient();
  const show = (picture: string | null) =>
    client.cache.modify({
      id: client.cache.identify({ __typename: 'User', id: userId }),
      fields: { picture: () => picture },
    });
  return {
    async upload(image: ProfileImage) {
      const { uploadProfilePicture } = await mutate(client, UPLOAD_PROFILE_PICTURE_MUTATION, {
        file: await fileOf(image),
      });
      if (uploadProfilePicture?.url) show(uploadProfilePicture.url);
    },
    async remove() {
      await mutate(client, REMOVE_PROFILE_PHOTO, {});
      show(null);
    },
  };
}
