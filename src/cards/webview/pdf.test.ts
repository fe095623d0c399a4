import { pdfName } from './pdf';

test.each([
  ['https://example.org/downloads/chart.pdf?from=app&_sp=device-id', 'chart.pdf'],
  ['https://example.org/My%20chart.PDF#page=2', 'My-chart.PDF'],
  ['https://example.org/chart.pdf/print?as=a/b.txt', 'print.pdf'],
  ['https://example.org/?file=/x/chart.pdf', 'printable.pdf'],
])('%s is saved as %s', (address, name) => expect(pdfName(address)).toBe(name));
