import type { Reducer, UnknownAction } from 'redux';

/** A key of a slice. Actions of these types set its value, which is in the given field of the action. */
export interface Key<Type extends string = string, Value = unknown> {
  types: readonly Type[];
  initial: Value;
  field: 'playload' | 'payload';
}

export type Table = Record<string, Key>;

export type SliceState<Rows extends Table> = { [Name in keyof Rows]: Rows[Name]['initial'] };

export function key<const Type extends string, Value>(
  types: Type | readonly Type[],
  initial: Value,
  field: 'playload' | 'payload' = 'playload',
): Key<Type, Value> {
  return { types: typeof types === 'string' ? [types] : types, initial, field };
}

export const RESET_APP = 'RESET_APP';

/** Creates the reducer of a slice from its keys. `RESET_APP` sets all keys to their initial values. */
export function slice<Rows extends Table>(
  rows: Rows,
  { resettable = true } = {},
): Reducer<SliceState<Rows>, UnknownAction> {
  const initial = Object.fromEntries(
    Object.entries(rows).map(([name, row]) => [name, row.initial]),
  ) as SliceState<Rows>;
  const nameOf = new Map(
    Object.entries(rows).flatMap(([name, row]) => row.types.map((type) => [type, name])),
  );

  return (state = initial, action) => {
    if (action.type === RESET_APP && resettable) return initial;
    const name = nameOf.get(action.type);
    return name === undefined ? state : { ...state, [name]: action[rows[name].field] };
  };
}
