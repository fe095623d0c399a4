import { share } from './share';

/** Browsers can't keep files for the app: return the web address itself, if it works. */
export async function download(address: string, _name: string) {
  const { status } = await fetch(address, { method: 'HEAD' });
  if (status !== 200) throw new Error(`Status ${status}`);
  return address;
}

export const sharePdf = (address: string) => share({ message: '', url: address });
