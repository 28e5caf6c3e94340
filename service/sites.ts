import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import type { Env } from './env';

const page = (c: Context, title: string, text: string) =>
  c.html(
    html`<!doctype html>
      <html lang="ja">
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          body {
            max-width: 480px;
            margin: 0 auto;
            padding: 32px 24px;
            color: #333;
            font: 16px/1.7 sans-serif;
          }
        </style>
        <h1>${title}</h1>
        <p>${text}</p>
      </html>`,
  );

/** The pages of the service's own web sites that the app opens. */
export const sites = new Hono<Env>()
  .get('/emergency_temperature/', (c) =>
    page(c, '学校への連絡', 'アプリをご利用いただけない間は、こちらから体温と体調を学校へご連絡ください。'),
  )
  .get('/docs/care-doctor-terms/simple/', (c) =>
    page(
      c,
      'かかりつけ医サービス利用規約',
      'かかりつけ医に登録した医療機関には、医療相談の内容と医師の回答が共有されます。登録はいつでも解除できます。',
    ),
  )
  .get('/forecast-source', (c) => page(c, '感染症の発生状況', '全国の医療機関から報告された数です。'))
  .get('/house-call', (c) => page(c, '往診の予約', 'ご希望の日時と住所をお知らせください。'))
  .get('/maps/search/:name', (c) => page(c, '地図検索', c.req.param('name')))
  .get('/online-medical-care-guide', (c) =>
    page(
      c,
      'オンライン診療のご案内',
      '医療機関の医師の診察を、ご自宅からビデオ通話で受けられるサービスです。',
    ),
  )
  .get('/news', (c) => page(c, 'お知らせ', '現在、システムのメンテナンスを行っています。'));
