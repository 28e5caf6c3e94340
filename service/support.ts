import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, plain, refuse } from './envelope';
import { faqs, feedbackQuestions } from './seeds/support';
import { signedIn } from './session';
import { remember } from './state';

/** What users wrote to the service. */
const lettersIn = remember((): object[] => []);

export const support = new Hono<Env>()
  .get('/patient_faqs', (c) => ok(c, faqs))
  .get('/patient_feed_back_question', (c) => ok(c, { question: feedbackQuestions }))
  .post('/app_feed_back_answers', signedIn, async (c) => {
    const { app_feed_back_answer: answers } = await bodyOf<{ app_feed_back_answer: object[] }>(c);
    if (!answers?.length) return refuse(c, 'ご意見を入力してください。');
    lettersIn(c.var.state).push(...answers);
    return plain(c, {}, { message: '貴重なご意見をありがとうございました。' });
  })
  .post('/contact_inquiries', signedIn, async (c) => {
    const inquiry = await bodyOf<{ comment: string; email: string; name: string }>(c);
    if (!inquiry.comment?.trim() || !inquiry.email?.trim()) {
      return refuse(c, 'メールアドレスとお問い合わせ内容を入力してください。');
    }
    lettersIn(c.var.state).push(inquiry);
    return ok(c, {}, { message: 'お問い合わせを受け付けました。' });
  });
