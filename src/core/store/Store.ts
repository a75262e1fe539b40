import { useSelector } from 'react-redux';
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore,
  type Reducer,
  type UnknownAction,
} from 'redux';
import { thunk, type ThunkDispatch } from 'redux-thunk';

import { guestLoginKeys, referralKeys } from './keys/accounts';
import { chatKeys, manageChatKeys } from './keys/chat';
import { nearbyChurchKeys } from './keys/church';
import { createEventKeys } from './keys/createEvent';
import { eventKeys } from './keys/events';
import { matrimonyKeys } from './keys/matrimony';
import { musicKeys } from './keys/music';
import { newsKeys } from './keys/news';
import { quizKeys } from './keys/quiz';
import { dashboardKeys, globalKeys } from './keys/shared';
import { storeKeys } from './keys/shop';
import { slice, type Key, type SliceState, type Table } from './keys/slice';

/** All slices of the store with their keys. Keys with the type `unknown` aren't read anywhere. */
const slices = {
  dashboardReducer: dashboardKeys,
  globalReducer: globalKeys,
  eventReducer: eventKeys,
  chatReducer: chatKeys,
  manageChatReducer: manageChatKeys,
  orvomusicReducer: musicKeys,
  createeventReducer: createEventKeys,
  nearbyChurchReducer: nearbyChurchKeys,
  referralReducer: referralKeys,
  guestLoginReducer: guestLoginKeys,
  quizReducer: quizKeys,
  newsReducer: newsKeys,
  storeReducer: storeKeys,
  MatrimonyReducer: matrimonyKeys,
};
type Slices = typeof slices;

/** The slices that keep their values when a login ends. */
const outlasting = ['guestLoginReducer'];

export type State = { [Name in keyof Slices]: SliceState<Slices[Name]> };
type Dispatch = ThunkDispatch<State, undefined, UnknownAction>;

const reducer = combineReducers(
  Object.fromEntries(
    Object.entries(slices as Record<string, Table>).map(([name, rows]) => [
      name,
      slice(rows, { resettable: !outlasting.includes(name) }),
    ]),
  ),
) as unknown as Reducer<State>;

export const Store = legacy_createStore(
  reducer,
  undefined,
  applyMiddleware<Dispatch, State>(thunk),
);

/** A union with one member for each key of the store: its action type, and the type of its value. */
type Change = { [Name in keyof Slices]: ChangeOf<Slices[Name]> }[keyof Slices];
type ChangeOf<Rows extends Table> = {
  [Name in keyof Rows]: Rows[Name] extends Key<infer Type, infer Value>
    ? Type extends string
      ? { type: Type; value: Value }
      : never
    : never;
}[keyof Rows];

export type ActionType = Change['type'];
/** The type of the value that belongs to an action type. */
type ValueOf<Type extends ActionType> = Extract<Change, { type: Type }>['value'];
/** The action types of all keys that can hold such a value. */
export type TypesFor<Value> = {
  [Type in ActionType]: Value extends ValueOf<Type> ? Type : never;
}[ActionType];

const places = new Map(
  Object.entries(slices as Record<string, Table>).flatMap(([name, rows]) =>
    Object.entries(rows).flatMap(([key, { types, field }]) =>
      types.map((type) => [type, { name, key, field }] as const),
    ),
  ),
);

/** Sets the key with this action type. */
export function change<Type extends ActionType>(type: Type, value: ValueOf<Type>) {
  Store.dispatch({ type, [places.get(type)!.field]: value });
}

/** The present value of the key with this action type. In components, use `useStore` instead. */
export function current<Type extends ActionType>(type: Type): ValueOf<Type> {
  const { name, key } = places.get(type)!;
  return (Store.getState() as Record<string, Record<string, unknown>>)[name][key] as ValueOf<Type>;
}

export const useStore = useSelector.withTypes<State>();
