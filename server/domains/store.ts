import { randomBytes, randomUUID } from 'node:crypto';
import { GOLD_PRODUCT, RUBY_PACKS, storeId } from '../../src/rules.ts';
import type { Tables } from '../frame/database.ts';
import { hashOf } from '../frame/hash.ts';
import { readJson } from '../frame/json.ts';
import { Refusal } from '../frame/refusal.ts';
import type { Routes } from '../frame/routes.ts';
import type { Context } from '../frame/world.ts';

/** Stands in for the phones' stores: it writes a receipt for whoever pays, and vouches for it later. */

export const tables: Tables = {
  // Of no couple, so that a used receipt stays used when its couple is gone.
  'store-1': `
  CREATE TABLE receipts (
    receiptHash TEXT PRIMARY KEY,
    productId TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    usedAt TEXT
  ) STRICT`,
};

type Receipt = { productId: string; usedAt: string | null };

const productIds: unknown[] = [...Object.keys(RUBY_PACKS), GOLD_PRODUCT].map(storeId);

const secret = () => randomBytes(32).toString('base64url');

export const findReceipt = ({ database }: Context, receipt: string) =>
  database.one<Receipt>`SELECT * FROM receipts WHERE receiptHash = ${hashOf(receipt)}`;

/** Takes a receipt for the one thing that it was written for. */
export const redeem = (context: Context, receipt: string, productId: string) => {
  const { database, now } = context;
  const known = findReceipt(context, receipt);
  if (known?.productId !== productId) throw new Refusal('The store has sold nothing like this.');
  if (known.usedAt) throw new Refusal('This receipt has been used.', 'SP0005');
  database.change`UPDATE receipts SET usedAt = ${now} WHERE receiptHash = ${hashOf(receipt)}`;
};

export const routes: Routes = {
  async 'POST /store/receipts'({ request, transact }) {
    const { productId } = await readJson(request);
    if (!productIds.includes(productId)) throw new Refusal('The store does not sell this.');
    const transactionReceipt = secret();
    transact(
      ({ database, now }) => database.insert`
        INSERT INTO receipts (receiptHash, productId, createdAt)
        VALUES (${hashOf(transactionReceipt)}, ${String(productId)}, ${now})`,
    );
    return { transactionId: randomUUID(), transactionReceipt, purchaseToken: secret() };
  },
};
