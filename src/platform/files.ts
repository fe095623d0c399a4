import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/** Saves what the address gives in the app's documents folder; gives the file's address. Any answer but a success fails. */
export async function download(address: string, name: string) {
  const file = await File.downloadFileAsync(address, new File(Paths.document, name), { idempotent: true });
  return file.uri;
}

export const sharePdf = (file: string) => shareAsync(file, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
