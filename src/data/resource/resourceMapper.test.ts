import { cleanMinimalLTDsV2 } from './resourceMapper';

test('one bad guide hides no other', () => {
  const guide = { id: '1', title: 'ADHD', description: 'About', hero_img: 'hero.png', thumbnail_img: 'thumbnail.png' };
  const reason = 'No valid description, hero_img, id, thumbnail_img, or title';
  expect(cleanMinimalLTDsV2([{ ...guide, thumbnail_img: '' }, guide])).toMatchObject([
    { __dev__reason: reason },
    guide,
  ]);
  expect(cleanMinimalLTDsV2(null)).toEqual([]);
});
