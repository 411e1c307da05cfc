import { type Element, isDomText, type Node, type NodeWithChildren, Text } from '@native-html/render';
import { cleanTypedText } from '@tolvik/common/format/text';
import { isWebPage } from '@/integrations/browser/openAddress';

/**
 * A host name, such as "help.tolvik.example", and the path after it. The lookbehind keeps a long text without an address
 * from blocking the app for seconds: without it, each letter would be tried as the beginning of a host name.
 */
const ADDRESS = /(?<![\p{L}\p{N}-]\.?)((?:[\p{L}\p{N}-]+\.)+\p{L}[\p{L}\p{N}-]+)(?:[:/?#]\S*)?/gu;

const readHost = (address: string) => {
  try {
    return new URL(address).hostname.replace(/^www\./, '');
  } catch {
    return undefined;
  }
};

const readText = (node: Node): string =>
  isDomText(node) ? node.data : ((node as NodeWithChildren).children ?? []).map(readText).join('');

/** A link can show the address of one site and open another. Such a link gets the host that it opens as its text. */
export const showRealHost = (link: Element) => {
  const { href } = link.attribs;
  if (link.name !== 'a' || !isWebPage(href)) return;
  const host = readHost(href);
  // Invisible characters, or letters and dots of other widths, could hide an address from the search below.
  const text = cleanTypedText(readText(link).normalize('NFKC'));
  const shownHosts = [...text.matchAll(ADDRESS)].map(([, shown]) => readHost(`https://${shown}`));
  if (shownHosts.some((shown) => shown !== host)) link.children = [new Text(host ?? href)];
};
