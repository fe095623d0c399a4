import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { SharedObject } from './modules';
import type { Answers, Call, RunningApp } from './running';

const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
/** A member who allows whatever the system asks for. */
export const allow = async () => granted;

const picture = { uri: 'file:///picture.png', mimeType: 'image/png', fileName: 'picture.png', width: 80, height: 80 };

class FileSystemFile extends SharedObject {
  constructor(readonly uri: string) {
    super();
  }
  type = 'image/png';
  validatePath() {}
  async bytes() {
    return new Uint8Array(readFileSync('server/pictures/member_09.png'));
  }
}

/** The phone itself: its state, its pictures, its random numbers. */
export function imitateDevice({ host, memory, tell }: RunningApp) {
  let timesLeft = 0;
  const state = memory.isLocked ? 'background' : 'active';
  const answers: Answers = {
    'ExceptionsManager.reportException': ({ message }: { message: string }) => tell(message),
    'SourceCode.getConstants': () => ({ scriptURL: `http://${host}/` }),
    'AppState.getConstants': () => ({ initialAppState: state }),
    'AppState.getCurrentAppState': (answer: Call) => answer({ app_state: state }),
    'AccessibilityManager.getCurrentVoiceOverState': (answer: Call) => answer(false),
    'DeviceEventManager.invokeDefaultBackPressHandler': () => timesLeft++,
    'ExpoDevice.isDevice': true,

    'ExpoTrackingTransparency.getPermissionsAsync': allow,
    'ExpoTrackingTransparency.requestPermissionsAsync': allow,
    'ExponentImagePicker.requestMediaLibraryPermissionsAsync': allow,
    'ExponentImagePicker.launchImageLibraryAsync': async () => ({ canceled: false, assets: [picture] }),
    'FileSystem.FileSystemFile': FileSystemFile,

    'ExpoCrypto.getRandomValues': (bytes: Uint8Array<ArrayBuffer>) => void crypto.getRandomValues(bytes),
    'ExpoCrypto.digestStringAsync': async (_: string, text: string, { encoding }: { encoding: 'hex' | 'base64' }) =>
      createHash('sha256').update(text).digest(encoding),
    'RNGetRandomValues.getRandomBase64': (bytes: number) =>
      Buffer.from(crypto.getRandomValues(new Uint8Array(bytes))).toString('base64'),
  };
  /** `countTimesLeft`: how often Android's back button has left the app. */
  return { answers, countTimesLeft: () => timesLeft };
}
