import { renderInApp } from '@test/app';
import { useUpload } from './useUpload';

const url = 'https://site/new.png';

test.each([
  ['a new picture shows wherever the member does', { path: 'me.jpg' }, { success: true, url }, 1, url],
  ['one that the server refused is a failure', { path: 'me.jpg' }, { success: false, url }, 1, 'refused'],
  ['no choice sends nothing', {}, null, 0, 'old.png'],
  ['a removal is no upload', { path: 'NONE' }, null, 0, 'old.png'],
])('%s', async (_, image, uploadProfilePicture, requests, shown) => {
  const app = renderInApp(useUpload, () => ({ data: { uploadProfilePicture } }));
  const { cache } = app.client;
  cache.restore({ 'User:maya': { __typename: 'User', id: 'maya', picture: 'old.png' } });

  let failure: string | undefined;
  await app.settle(() =>
    app
      .current()(image, 'maya')
      .catch(() => (failure = 'refused')),
  );
  const held = (cache.extract() as Record<string, any>)['User:maya'].picture;
  expect(failure ?? held).toBe(shown);
  expect(app.requests).toHaveLength(requests);
});
