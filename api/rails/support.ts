import { get, post } from '../client/call';
import { factory } from '../client/factory';
import { json, tokenIfGiven, tokenIfSet, type ApiEnvelope, type Token } from './rows';

/** `q_type`: 0 a rating, 1 a free text. */
export type FeedbackQuestion = { id: number; title: string; q_type: number };

type FeedbackAnswer = { application_feed_back_question_id: number; answer_text: string; answer_rate: number };

export const AppFeedbackAnswersApiFactory = factory({
  getAppFeedbackQuestion: () =>
    get<ApiEnvelope<{ question?: FeedbackQuestion[] }>>('/patient_feed_back_question', { headers: json }),
  postAppFeedbackAnswers: (token: Token, answers: { app_feed_back_answer: FeedbackAnswer[] }) =>
    post<ApiEnvelope>('/app_feed_back_answers', {
      headers: tokenIfSet(token),
      body: { json: answers },
      once: 'feedback',
    }),
});

export const PatientFeedbackQuestionApiFactory = factory({
  getPatientFeedbackQUestion: (token: Token) =>
    get('/patient_feed_back_question', { headers: tokenIfGiven(token) }),
});

export const ContactInquiriesApiFactory = factory({
  postContactInquiries: (token: Token, inquiry: { comment: string; email: string; name: string }) =>
    post<ApiEnvelope>('/contact_inquiries', {
      headers: tokenIfSet(token),
      body: { json: inquiry },
      once: 'inquiry',
    }),
});

/** `question_type` 0: a question with its answer; any other: a line that leads to the contact form. */
export type Faq = { id: number; question_type: number; question: string; answer?: string };

export const PatientFaqsApiFactory = factory({
  patientFaqs: () => get<ApiEnvelope<Faq[]>>('/patient_faqs'),
});
