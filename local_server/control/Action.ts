import type { Account } from '../accounts/Account';
import type { World } from '../World';

/** A drop-down of the control page: its values, keyed by the text shown for each. */
export type Field<Value> = (world: World) => Readonly<Record<string, Value>>;

export interface Action<Values> {
  /** The text of the action's button. */
  readonly label: string;
  readonly fields: { readonly [Name in keyof Values]: Field<Values[Name]> };
  /** May throw a `Refusal`, whose message the page shows. */
  run(world: World, values: Values): void;
}

/** Infers the values that `run` receives from the fields. */
export const action = <Values>(definition: Action<Values>) => definition;

export const accountName = ({ id, username, phone }: Account) => `${username || phone} (${id})`;

export const anyAccount: Field<Account> = ({ accounts }) =>
  Object.fromEntries(accounts.all.map((account) => [accountName(account), account]));
