import type { Area } from '../frame.ts';
import { memberById } from '../members.ts';
import { catchUp } from './catchUp.ts';
import { conversationsOf, partnerIn } from './conversations.ts';
import { messageNews, messages } from './messages.ts';
import { presence } from './presence.ts';
import { seedChats } from './seed.ts';

const samples: Area = {
  seed: seedChats,
  news: ({ id }, round) => {
    const conversation = conversationsOf(id)[round];
    const partner = conversation && memberById(partnerIn(conversation, id));
    return partner ? [messageNews(partner, conversation.chat_id)] : [];
  },
};

export const chat: Area[] = [messages, catchUp, presence, samples];
