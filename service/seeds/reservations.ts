/** Accounts that a company has reserved for its staff, by the auth id in the QR code that they were given. */
export const reservations: Record<string, object> = {
  '3f2b8c1e-5d4a-4c6b-9e7f-0a1b2c3d4e5f': {
    reserved: true,
    first_name: '美咲',
    last_name: '中村',
    gender: 1,
    date_of_birth: '1992-11-03',
  },
  '7a9d0c42-81be-4f35-a6d2-b5e4c3f2a1d0': { reserved: true },
};
