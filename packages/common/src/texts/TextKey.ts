import type { commonFr } from './catalogues/common.fr';
import type { customerFr } from './catalogues/customer.fr';
import type { mobileFr } from './catalogues/mobile.fr';

type Texts = typeof commonFr & typeof customerFr & typeof mobileFr;

/** `count` or `salutation` choose the text below such a node, so the node itself is a key. */
type Variants = { one: string; other: string } | { male: string; female: string };

/** Only keys that every member of a union `Tree` has: `keyof` must not distribute over it. */
type KeysOf<Tree> = {
  [Segment in keyof Tree & string]: Tree[Segment] extends string
    ? Segment
    : (Tree[Segment] extends Variants ? Segment : never) | `${Segment}.${KeysOf<Tree[Segment]>}`;
}[keyof Tree & string];

type PrefixesOf<Tree> = {
  [Segment in keyof Tree & string]: Tree[Segment] extends string
    ? never
    : Segment | `${Segment}.${PrefixesOf<Tree[Segment]>}`;
}[keyof Tree & string];

type TreeAt<Tree, Path extends string> = Path extends `${infer Segment}.${infer Rest}`
  ? Segment extends keyof Tree
    ? TreeAt<Tree[Segment], Rest>
    : never
  : Path extends keyof Tree
    ? Tree[Path]
    : never;

export type TextPrefix = PrefixesOf<Texts>;

/** The names directly below `Prefix`, for constants that list them. */
export type TextName<Prefix extends TextPrefix> = keyof TreeAt<Texts, Prefix>;

/** Keys from the root, and those below `Prefix`, which begin with ".". */
export type TextKey<Prefix extends TextPrefix> = KeysOf<Texts> | `.${KeysOf<TreeAt<Texts, Prefix>>}`;
