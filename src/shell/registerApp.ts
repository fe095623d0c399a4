import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { FullScreenAppWrapper } from './App';

export function registerApp() {
  AppRegistry.registerComponent('mirravel', () => FullScreenAppWrapper);
  registerRootComponent(FullScreenAppWrapper); // browsers and generated native projects start "main"
}
