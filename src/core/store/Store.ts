import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore, type UnknownAction } from 'redux';
import { thunk, type ThunkDispatch } from 'redux-thunk';

import * as keys from './keys';
import { slice, type Key, type Table } from './slice';

const reducer = combineReducers({
  dashboardReducer: slice(keys.dashboardKeys),
  globalReducer: slice(keys.globalKeys),
  eventReducer: slice(keys.eventKeys),
  chatReducer: slice(keys.chatKeys),
  manageChatReducer: slice(keys.manageChatKeys),
  orvomusicReducer: slice(keys.musicKeys),
  createeventReducer: slice(keys.createEventKeys),
  nearbyChurchReducer: slice(keys.nearbyChurchKeys),
  referralReducer: slice(keys.referralKeys),
  guestLoginReducer: slice(keys.guestLoginKeys, { resettable: false }),
  quizReducer: slice(keys.quizKeys),
  newsReducer: slice(keys.newsKeys),
  storeReducer: slice(keys.storeKeys),
  MatrimonyReducer: slice(keys.matrimonyKeys),
});

export type State = ReturnType<typeof reducer>;
export type Dispatch = ThunkDispatch<State, undefined, UnknownAction>;
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => State) => Result;

export const Store = legacy_createStore(
  reducer,
  undefined,
  applyMiddleware<Dispatch, State>(thunk),
);

/** Every key of every slice, as a union of its action type with the value that the type carries. */
type Change = {
  [Slice in keyof typeof keys]: ChangeOf<(typeof keys)[Slice]>;
}[keyof typeof keys];
type ChangeOf<Rows extends Table> = {
  [Name in keyof Rows]: Rows[Name] extends Key<infer Type, infer Value>
    ? Type extends string
      ? { type: Type; value: Value }
      : never
    : never;
}[keyof Rows];

export type ActionType = Change['type'];

const fields = new Map(
  Object.values(keys as Record<string, Table>).flatMap((rows) =>
    Object.values(rows).flatMap(({ types, field }) => types.map((type) => [type, field] as const)),
  ),
);

/** The action that replaces the one key that `type` stands for. */
export function change<Type extends ActionType>(
  type: Type,
  value: Extract<Change, { type: Type }>['value'],
): UnknownAction {
  return { type, [fields.get(type)!]: value };
}

export const useStoreDispatch = useDispatch.withTypes<Dispatch>();
export const useStore = useSelector.withTypes<State>();
