import { useParams } from '@/navigation/hooks';
import { usePersistedAction } from '@/store/persisted/persisted';
import '../handWritten';
import { Testable } from '../surroundings';
import { RememberStorybook } from './BrowserIndex';
import { AllStories, OneStory } from './StoryNavigator';
import { StoryRunner } from './StoryRunner';

function draw(page?: string) {
  if (!page) return <AllStories />;
  return page.startsWith('turbo') ? <StoryRunner page={page} /> : <OneStory name={page} />;
}

/** The browser of all stories, or the one story that is asked for; "turbo" goes through them one by one. */
export function StorybookUIRoot() {
  const { lastStorybook } = useParams<'Storybook'>();
  const rememberStorybook = usePersistedAction('setLastStorybook'); // in the app's own store
  return (
    <RememberStorybook value={rememberStorybook}>
      <Testable graphql testableNow store siteSection>
        {draw(lastStorybook)}
      </Testable>
    </RememberStorybook>
  );
}
