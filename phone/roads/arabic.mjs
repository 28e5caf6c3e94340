// On a phone that is set to Arabic the first start is mirrored, and takes one more start only.
import assert from 'node:assert/strict';
import { walk } from '../walk.mjs';

const road = async (phone) => {
  await phone.see('Login');
  assert.deepEqual([phone.isMirrored, phone.starts], [true, 2]);
};
await walk(road, { language: 'ar-EG' });
