import type { OperationAnswer, OperationName } from '@/api-client/operations/operations';

export type FieldKind = 'number' | 'string' | 'boolean' | 'list' | 'record' | 'recordOrList';

/** What the fields of all answers hold, by their names, but for those whose name means two things. */
export type KindByField = { [kind in FieldKind as NameOf<kind>]: kind };

type NameOf<Kind extends FieldKind> = {
  [name in keyof AllKinds]: [AllKinds[name]] extends [Kind] ? name : never;
}[keyof AllKinds];

type AllKinds = { [field in Field as field['name']]: field['kind'] };
type Field = { [name in OperationName]: FieldsIn<OperationAnswer<name>> }[OperationName];

/** Records hold each other in a circle, so this ends at a depth that none of them needs. */
type FieldsIn<Value, Depth extends unknown[] = []> = Depth['length'] extends 12
  ? never
  : Value extends readonly (infer Entry)[]
    ? FieldsIn<Entry, [...Depth, unknown]>
    : KindOf<Value> extends 'record'
      ? FieldsOf<Named<Value>, [...Depth, unknown]>
      : never;

type FieldsOf<Record, Depth extends unknown[]> = {
  [name in keyof Record]-?:
    | { name: name; kind: KindOf<NonNullable<Record[name]>> }
    | FieldsIn<NonNullable<Record[name]>, Depth>;
}[keyof Record];

/** Some records say that they may hold more, which nobody reads. */
type Named<Record> = { [name in keyof Record as string extends name ? never : name]: Record[name] };

/** As JSON has it. */
type KindOf<Value> = Value extends number
  ? 'number'
  : Value extends string | Date
    ? 'string'
    : Value extends boolean
      ? 'boolean'
      : Value extends readonly unknown[] | ReadonlySet<unknown>
        ? 'list'
        : 'record';
