/*
 * Opens the stories in eight parts, each a test with its own time limit, and checks the
 * accessibility of each story once it has settled. A last test covers the list that leads to them.
 */
import { checkAccessibility } from './accessibility';
import { eachStory } from './stories';
import { expect, test } from './world';

for (const part of ['1/8', '2/8', '3/8', '4/8', '5/8', '6/8', '7/8', '8/8'])
  test(`every story opens without errors, ${part}`, async ({ page }) => {
    const errors: string[] = [];
    // The listener has to be there before eachStory loads the page, or errors from the first story
    // would be missed.
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    await eachStory(page, part, 50, (name) => checkAccessibility(page, name));
    expect(errors).toEqual([]);
  });

test('the list of stories is searched, and leads to a story and back', async ({ page }) => {
  await page.goto('/?storybookPage=');
  await page.getByPlaceholder('What are you looking for?').fill('Toast');
  await expect(page.getByRole('link')).toHaveText(['Toast']);
  await page.getByRole('link', { name: 'Toast' }).click();
  await expect(page.getByText('Saved to your list!')).toBeVisible();
  await page.getByRole('link', { name: 'index, back' }).click();
  await expect(page.getByRole('heading', { name: 'Primitives' })).toBeVisible();
});
