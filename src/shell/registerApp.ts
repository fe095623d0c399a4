import { registerRootComponent } from 'expo';
import { Appearance, AppRegistry, Platform } from 'react-native';
import { FullScreenAppWrapper } from './App';
import { setStorybook } from './storybook';

export function registerApp(findStories: Parameters<typeof setStorybook>[0]) {
  setStorybook(findStories);
  // Android's own dialogs would follow its dark mode, and show the app's dark letters on dark grey.
  if (Platform.OS === 'android') Appearance.setColorScheme('light');
  AppRegistry.registerComponent('mirravel', () => FullScreenAppWrapper);
  registerRootComponent(FullScreenAppWrapper); // browsers and generated native projects start "main"
}
