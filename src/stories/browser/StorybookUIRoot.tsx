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

/** The story browser, or the story that the route names. "turbo" goes through all of them. */
export function StorybookUIRoot() {
  const { lastStorybook } = useParams<'Storybook'>();
  const rememberStorybook = usePersistedAction('setLastStorybook'); // stored in the app's own store, not in the stories' one
  return (
    <RememberStorybook value={rememberStorybook}>
      <Testable graphql testableNow store siteSection>
        {draw(lastStorybook)}
      </Testable>
    </RememberStorybook>
  );
}
