import { Hono } from 'hono';

/** Plays the maps service: whoever asks is in Tokyo. */
export const geocoding = new Hono().get('/json', (c) =>
  c.json({
    status: 'OK',
    results: [
      {
        address_components: [
          { long_name: 'Setagaya City', types: ['locality', 'political'] },
          { long_name: 'Tokyo', types: ['administrative_area_level_1', 'political'] },
          { long_name: 'Japan', types: ['country', 'political'] },
        ],
      },
    ],
  }),
);
