import { share } from './share';

/** Browsers keep no files for the app: the address itself serves, once it is known to answer. */
export async function download(address: string, _name: string) {
  const { status } = await fetch(address, { method: 'HEAD' });
  if (status !== 200) throw new Error(`Status ${status}`);
  return address;
}

export const sharePdf = (address: string) => share({ message: '', url: address });
