export const isPdf = (address: string) => address.includes('.pdf');

/** The file name of a PDF: the last part of its address, without the query. */
export function pdfName(address: string) {
  const path = address.replace(/[?#].*/s, '');
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/%[\da-f]{2}/gi, '-');
  return name.toLowerCase().endsWith('.pdf') ? name : `${name || 'printable'}.pdf`;
}
