import type { TestRecord } from '@/api/rails/checkPCR';

/** How far a test is, in the order of the steps. */
export const testStatus = {
  booked: 4,
  received: 6,
  interviewed: 5,
  awaited: 3,
  negative: 2,
  positive: 1,
} as const;

const open = [testStatus.booked, testStatus.received, testStatus.interviewed] as const;

export type OpenTest = TestRecord & { test_result_type_id: (typeof open)[number] };

/** The test is still to be taken. While a member has one, no other can be booked. */
export const isOpenTest = (test: TestRecord): test is OpenTest =>
  open.some((status) => status === test.test_result_type_id);
