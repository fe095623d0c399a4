export const isPdf = (address: string) => address.includes('.pdf');

/** What a PDF is saved and sent as: its own name, without what the address asks or tells the server. */
export function pdfName(address: string) {
  const path = address.replace(/[?#].*/s, '');
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/%[\da-f]{2}/gi, '-');
  return name.toLowerCase().endsWith('.pdf') ? name : `${name || 'printable'}.pdf`;
}
