import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { PdfView } from './PdfView';

function cacheNameOf(fileName: string, url: string): string {
  render(<PdfView fileName={fileName} url={url} isLoadedAnew={false} loadingIndicator={<View />} onError={() => {}} />);
  return screen.UNSAFE_getByType('Pdf' as never).props.source.cacheFileName;
}

test('a document at another address is another file, whose name begins alike', () => {
  const names = ['nl/zoutwaag', 'en/zoutwaag'].map((path) => cacheNameOf('Zoutwaag.pdf', `https://cms.test/${path}`));
  expect(new Set(names).size).toBe(2);
  expect(names).toEqual([expect.stringMatching(/^Zoutwaag_\w+\.pdf$/), expect.stringMatching(/^Zoutwaag_\w+\.pdf$/)]);
  expect(cacheNameOf('invoice_7.pdf', 'data:application/pdf;base64,JVBER')).toBe('invoice_7.pdf');
});
