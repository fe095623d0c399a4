import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/**
 * Downloads a file into the app's folder of printables and returns its address. Throws if the server doesn't answer
 * with success.
 */
export async function download(address: string, name: string) {
  const folder = new Directory(Paths.document, 'printables');
  folder.create({ intermediates: true, idempotent: true });
  const file = await File.downloadFileAsync(address, new File(folder, name), { idempotent: true });
  return file.uri;
}

export const sharePdf = (file: string) => shareAsync(file, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
