import { deflateSync, inflateSync } from 'node:zlib';

type Table = { tag: string; checksum: number; data: Buffer };
type Font = { head: Buffer; tables: Table[] };

const HEAD = 44;
const ENTRY = 20;
const padded = (data: Buffer) => Buffer.concat([data, Buffer.alloc(-data.length & 3)]);

/** Reads a WOFF font. One that is `raised` stands that many em higher in its line. */
export const readWoff = (woff: Buffer, raised = 0): Font => {
  const tables = Array.from({ length: woff.readUInt16BE(12) }, (_, index): Table => {
    const entry = woff.subarray(HEAD + index * ENTRY);
    const [offset, length, size] = [4, 8, 12].map((at) => entry.readUInt32BE(at)) as [
      number,
      number,
      number,
    ];
    const stored = woff.subarray(offset, offset + length);
    return {
      tag: entry.toString('latin1', 0, 4),
      checksum: entry.readUInt32BE(16),
      data: Buffer.from(length < size ? inflateSync(stored) : stored),
    };
  });
  const open = (tag: string) => {
    const table = tables.find((one) => one.tag === tag);
    if (!table) throw new Error(`The font has no table "${tag}"`);
    return table.data;
  };

  const shift = Math.round(open('head').readUInt16BE(18) * raised);
  const [hhea, os2] = [open('hhea'), open('OS/2')];
  for (const [table, ascent, descent] of [
    [hhea, 4, 6],
    [os2, 68, 70],
  ] as const) {
    table.writeInt16BE(table.readInt16BE(ascent) - shift, ascent);
    table.writeInt16BE(table.readInt16BE(descent) - shift, descent);
  }
  os2.writeUInt16BE(os2.readUInt16BE(74) - shift, 74);
  os2.writeUInt16BE(os2.readUInt16BE(76) + shift, 76);
  return { head: woff.subarray(0, HEAD), tables };
};

/** Tables one after the other, each named by an entry that says where it begins. */
const layOut = (
  start: number,
  tables: Table[],
  entryOf: (table: Table, offset: number) => Buffer,
) => {
  let offset = start;
  const entries = tables.map((table) => {
    const entry = entryOf(table, offset);
    offset += padded(table.data).length;
    return entry;
  });
  return { end: offset, body: [...entries, ...tables.map(({ data }) => padded(data))] };
};

const words = (tag: string, ...numbers: number[]) => {
  const entry = Buffer.alloc(4 + numbers.length * 4);
  entry.write(tag, 'latin1');
  for (const [index, number] of numbers.entries()) entry.writeUInt32BE(number, 4 + index * 4);
  return entry;
};

export const writeWoff = ({ head, tables }: Font) => {
  const sizes = new Map(tables.map(({ tag, data }) => [tag, data.length]));
  const packed = tables.map((table) => {
    const data = deflateSync(table.data);
    return data.length < table.data.length ? { ...table, data } : table;
  });
  const { end, body } = layOut(
    HEAD + tables.length * ENTRY,
    packed,
    ({ tag, checksum, data }, offset) =>
      words(tag, offset, data.length, sizes.get(tag) ?? 0, checksum),
  );
  const header = Buffer.from(head);
  header.writeUInt32BE(end, 8);
  return Buffer.concat([header, ...body]);
};

export const writeTtf = ({ head, tables }: Font) => {
  const power = Math.floor(Math.log2(tables.length));
  const header = Buffer.alloc(12);
  head.copy(header, 0, 4, 8);
  header.writeUInt16BE(tables.length, 4);
  header.writeUInt16BE(2 ** power * 16, 6);
  header.writeUInt16BE(power, 8);
  header.writeUInt16BE((tables.length - 2 ** power) * 16, 10);
  const { body } = layOut(12 + tables.length * 16, tables, ({ tag, checksum, data }, offset) =>
    words(tag, checksum, offset, data.length),
  );
  return Buffer.concat([header, ...body]);
};
