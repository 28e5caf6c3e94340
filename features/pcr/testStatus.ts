/** How far a test is, in the order of the steps. */
export const testStatus = {
  booked: 4,
  received: 6,
  interviewed: 5,
  awaited: 3,
  negative: 2,
  positive: 1,
} as const;

const open: readonly number[] = [testStatus.booked, testStatus.received, testStatus.interviewed];

/** The test is still to be taken. While a member has one, no other can be booked. */
export const isOpenTest = ({ test_result_type_id }: { test_result_type_id: number }) =>
  open.includes(test_result_type_id);
