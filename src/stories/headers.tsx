/*
 * Registers one story for each navigation bar, all over the same nearly empty page. A table pairs
 * each bar with what it needs: a title and route params go to the navigator, while sticky options
 * go to the page, which passes them to the navbar hook. The bar itself is drawn through the header
 * option and not by the page.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { HiddenTitle } from '@/design/HiddenTitle';
import { makeComment, makePost } from '@/devtools/records/posts';
import * as bars from '@/headers/factories';
import { Padding } from '@/headers/Padding';
import { useStickyNavbar, type StickyNavbarOptions } from '@/headers/useStickyNavbar';
import { storiesOf } from './registry';

const press = () => {};

const Page = (options: StickyNavbarOptions) => {
  // Runs for each row, since hooks cannot be skipped; rows without sticky options pass an empty
  // object.
  useStickyNavbar(options);
  return (
    <>
      <HiddenTitle>Page</HiddenTitle>
      <Padding />
    </>
  );
};

const sticky: StickyNavbarOptions = {
  title: 'How to manage outbursts',
  titleFontSize: 3,
  bold: true,
  badge: '9',
  rightIcon: 'union',
  rightEndIcon: 'search',
  onBackPress: press,
  onRightPress: press,
  onRightEndPress: press,
};

type Row = {
  header: NonNullable<StackNavigationOptions['header']>;
  title?: string;
  /**
   * Becomes the props of Page, not a navigation option.
   */
  sticky?: StickyNavbarOptions;
  initialParams?: object;
};

const rows: Record<string, Row> = {
  StickyNavbar: { header: bars.stickyNavBarDefault, sticky },
  StickyNavbarTertiary: { header: bars.stickyNavBarTertiary, sticky },
  PostStickyNavbar: { header: bars.postNavBar, initialParams: { post: makePost({ postType: 'QUESTION' }) } },
  PostStickyNavbarComment: { header: bars.postNavBar, initialParams: { comment: makeComment({}) } },
  ProfileNavbar: { header: bars.profileNavBar, title: 'Public information' },
  SimpleNavbar: { header: bars.simpleNavBar },
  SearchNavbar: { header: bars.searchNavBar },
  CreateAPostNavBar: { header: bars.createAPostNavBar },
  RequestNavbar: { header: bars.requestNavBar },
};

const headers = storiesOf('Headers');
// The rest object row holds what is left, namely sticky. Spreading it when undefined is allowed
// and adds no props.
for (const [name, { header, title, initialParams, ...row }] of Object.entries(rows))
  headers.add(name, () => <Page {...row.sticky} />, { options: { header, headerTitle: title }, initialParams });
