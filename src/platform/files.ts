import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/** Saves what the address gives among the app's printables; gives the file's address. Any answer but a success fails. */
export async function download(address: string, name: string) {
  const folder = new Directory(Paths.document, 'printables');
  folder.create({ intermediates: true, idempotent: true });
  const file = await File.downloadFileAsync(address, new File(folder, name), { idempotent: true });
  return file.uri;
}

export const sharePdf = (file: string) => shareAsync(file, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
