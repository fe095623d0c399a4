import { StyleSheet, View } from 'react-native';
import type { PrintableDownloadRow, ResourceSection } from '@/data/resource/printableMapper';
import { InlineSpinner } from '@/design/InlineSpinner';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { List } from '@/platform/List';
import { ResourceGuideHeader } from '../parts/ResourceGuideHeader';
import { ResourcePicture } from '../parts/ResourcePicture';
import type { ResourceTarget } from '../parts/resourceTarget';
import { PDLinkArticle } from './PDLinkArticle';
import { usePrintableDownloads } from './PrintableDownloadsHooks';

export function PrintableDownloadsScreen() {
  const { printable, loading, section, scrolling } = usePrintableDownloads();
  if (loading)
    return <InlineSpinner show debugName="Printable downloads" spinnerBackgroundColor="colorBackgroundPageCreamLite" />;
  return (
    <List
      {...scrolling}
      data={printable}
      keyExtractor={keyOf}
      renderItem={({ item }) => <View style={styles.row}>{drawRow(item)}</View>}
      ListHeaderComponent={
        <>
          <Padding />
          {section && <Header {...section} />}
        </>
      }
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const Header = ({ slug, title, description, image_url }: ResourceSection) => (
  <ResourceGuideHeader
    title={title}
    body={description}
    target={{ type: 'resources', section: slug } as ResourceTarget} // the server may add sections
  >
    <ResourcePicture source={image_url} fit="contain" style={styles.picture} />
  </ResourceGuideHeader>
);

// A download can occur under several topics.
const keyOf = ({ id }: PrintableDownloadRow, index: number) => `${id} ${index}`;

const drawRow = (row: PrintableDownloadRow) =>
  row.type === 'divider' ? (
    <Text role="heading" size={3} style={row.index ? styles.topic : styles.firstTopic}>
      {row.topic}
    </Text>
  ) : (
    <PDLinkArticle {...row} />
  );

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer6 },
  row: { paddingHorizontal: theme.sizeSpacer4 },
  picture: { aspectRatio: 351 / 220, borderRadius: 4 },
  firstTopic: { marginTop: theme.sizeSpacer4 },
  topic: { marginTop: theme.sizeSpacer6 },
});
