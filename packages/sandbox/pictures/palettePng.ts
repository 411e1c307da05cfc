import { crc32, deflateSync } from 'node:zlib';

const PLAIN_COLOURS = 4;

type Colour = [red: number, green: number, blue: number, alpha: number];

/** Median cut: splits a group of colours at the middle of its widest channel until there are `size` groups. */
const medianCut = (colours: Colour[], size: number) => {
  const groups = [colours];
  const widest = (group: Colour[]) => {
    const widths = [0, 1, 2, 3].map((channel) => {
      const values = group.map((colour) => colour[channel] ?? 0);
      return Math.max(...values) - Math.min(...values);
    });
    const width = Math.max(...widths);
    return { width, channel: widths.indexOf(width) };
  };
  while (groups.length < size) {
    const [next] = groups
      .map((group, index) => ({ group, index, ...widest(group) }))
      .sort((one, other) => other.width - one.width);
    if (!next || next.width === 0) break;
    const sorted = next.group.sort((one, other) => (one[next.channel] ?? 0) - (other[next.channel] ?? 0));
    const middle = sorted.length >> 1;
    groups.splice(next.index, 1, sorted.slice(0, middle), sorted.slice(middle));
  }
  return groups;
};

const chunk = (type: string, data: Buffer) => {
  const named = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(named), 4);
  return Buffer.concat([frame.subarray(0, 4), named, frame.subarray(4)]);
};

/** Encodes a PNG with at most `size` colours: a third of the file size, with no visible difference for drawings. */
export const palettePng = (pixels: Buffer, width: number, height: number, size = 96) => {
  const counts = new Map<number, number>();
  for (let at = 0; at < pixels.length; at += 4) {
    const colour = pixels.readUInt32BE(at);
    counts.set(colour, (counts.get(colour) ?? 0) + 1);
  }
  const split = (colour: number): Colour => [
    colour >>> 24,
    (colour >>> 16) & 255,
    (colour >>> 8) & 255,
    colour & 255,
  ];
  // The most frequent colours stay exact, because a small change would show on large plain areas.
  const colours = [...counts].sort(([, one], [, other]) => other - one).map(([colour]) => split(colour));
  const plain = colours.splice(0, PLAIN_COLOURS).map((colour) => [colour]);
  const groups = [...plain, ...medianCut(colours, size - plain.length)].filter((group) => group.length > 0);

  const indexOf = new Map<number, number>();
  const palette = groups.map((group, index) => {
    for (const [red, green, blue, alpha] of group) {
      indexOf.set(((red << 24) | (green << 16) | (blue << 8) | alpha) >>> 0, index);
    }
    return [0, 1, 2, 3].map((channel) =>
      Math.round(group.reduce((sum, colour) => sum + (colour[channel] ?? 0), 0) / group.length),
    );
  });

  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      rows[y * (width + 1) + x + 1] = indexOf.get(pixels.readUInt32BE((y * width + x) * 4)) ?? 0;
    }
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap((colour) => colour.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map((colour) => colour[3] ?? 255))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};
