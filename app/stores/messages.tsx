import type { UserNotification } from '@/api/rails/notifications';
import { createStore } from './createStore';

export interface MessageState {
  /** The page of notices that was loaded last, in the server's order. */
  messages: UserNotification[];
}

export type MessageAction =
  | { type: 'INIT' | 'UPDATE' | 'NOTIFICATION'; messages: UserNotification[] }
  | { type: 'READ' | 'DELETE'; id: number };

function validate(action: MessageAction) {
  switch (action.type) {
    case 'INIT':
    case 'UPDATE':
    case 'NOTIFICATION':
      if (!Array.isArray(action.messages)) throw new Error('Invalid action received.');
      break;
    case 'READ':
    case 'DELETE':
      if (!action.id) throw new Error('Invalid action received.');
  }
}

export function messageReducer(state: MessageState, action: MessageAction): MessageState {
  switch (action.type) {
    case 'INIT':
    case 'UPDATE':
      return { ...state, messages: action.messages };
    case 'NOTIFICATION':
      return { ...state, messages: [...state.messages, ...action.messages] };
    case 'READ':
      return {
        ...state,
        messages: state.messages.map((notice) =>
          notice.id === action.id ? { ...notice, is_read: true } : notice,
        ),
      };
    case 'DELETE':
      return { ...state, messages: state.messages.filter(({ id }) => id !== action.id) };
    default:
      return state;
  }
}

export const {
  Context: MessageContext,
  Provider: MessageProvider,
  useStore: useMessages,
  useDispatch: useMessageDispatch,
} = createStore<MessageState, MessageAction>(messageReducer, { messages: [] }, { validate });
