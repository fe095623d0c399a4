import { CountedTabs } from '@/design/CountedTabs';
import { ProfileTop } from '@/design/ProfileTop';

type Props = { selected: 0 | 1; onToggle: (tab: 0 | 1) => void; postCount?: number; articleCount?: number };

export const SavedContentTabBar = ({ selected, onToggle, postCount, articleCount }: Props) => (
  <ProfileTop title="Saved">
    <CountedTabs
      selected={selected}
      onPress={onToggle}
      tabs={[
        { name: 0, title: 'Posts', count: postCount },
        { name: 1, title: 'Articles', count: articleCount },
      ]}
    />
  </ProfileTop>
);
