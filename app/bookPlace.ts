import { lookAnew } from '@/api/client/lostReplies';
import { wasAnswered } from './reply';

/** Books. Where that is refused, the last place may have gone, which the list underneath still offers: it is read anew. */
export async function bookPlace<Result>(book: () => Promise<Result>): Promise<Result> {
  try {
    return await book();
  } catch (error) {
    if (wasAnswered(error)) void lookAnew('booking');
    throw error;
  }
}
