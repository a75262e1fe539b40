/*
 * Joins the areas of the chat into one list, and adds the sample chats with their news and the
 * upload of files.
 */
import { type Area, done, forMember, refused } from '../frame.ts';
import { memberById } from '../members.ts';
import { catchUp } from './catchUp.ts';
import { conversationsOf, partnerIn } from './conversations.ts';
import { messageNews, messages } from './messages.ts';
import { presence } from './presence.ts';
import { seedChats } from './seed.ts';

const samples: Area = {
  seed: seedChats,
  news: ({ id }, round) => {
    // `round` is an index into the member's conversations, so each round is about another one.
    // After the last, `conversation` is undefined and there is no news.
    const conversation = conversationsOf(id)[round];
    const partner = conversation && memberById(partnerIn(conversation, id));
    return partner ? [messageNews(partner, conversation.chat_id)] : [];
  },
};

/** Stores the files of messages. The app sends the messages afterwards. */
const files: Area = {
  paths: {
    'api/chatImage': forMember((call) => {
      const kept = call.files.filter(({ field }) => field === 'image[]');
      return kept.length > 0 ? done(kept.map(({ path }) => [path])) : refused('There is no file.');
    }),
  },
};

export const chat: Area[] = [messages, files, catchUp, presence, samples];
