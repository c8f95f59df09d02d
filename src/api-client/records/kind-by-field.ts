import type { OperationAnswer, OperationName } from '@/api-client/operations/operations';

export type FieldKind = 'number' | 'string' | 'boolean' | 'list' | 'record' | 'recordOrList';

/** What the fields of all answers hold, by their names, but for those whose name means two things. */
export type KindByField = KindBy<'name'>;

/** The same together with the name of the record or list that they stand in, which an answer itself has none of. */
export type KindByOwnedField = KindBy<'ownedName'>;

type KindBy<Name extends FieldName> = { [kind in FieldKind as NameOf<kind, AllKinds<Name>>]: kind };

type NameOf<Kind extends FieldKind, Kinds> = {
  [name in keyof Kinds]: [Kinds[name]] extends [Kind] ? name : never;
}[keyof Kinds];

type FieldName = 'name' | 'ownedName';
type AllKinds<Name extends FieldName> = { [field in Field as field[Name]]: field['kind'] };
type Field = { [name in OperationName]: FieldsIn<OperationAnswer<name>> }[OperationName];

/** Records hold each other in a circle, so this ends at a depth that none of them needs. */
type FieldsIn<Value, Owner extends string = '', Depth extends unknown[] = []> = Depth['length'] extends 12
  ? never
  : Value extends readonly (infer Entry)[]
    ? FieldsIn<Entry, Owner, [...Depth, unknown]>
    : KindOf<Value> extends 'record'
      ? FieldsOf<Named<Value>, Owner, [...Depth, unknown]>
      : never;

type FieldsOf<Record, Owner extends string, Depth extends unknown[]> = {
  [name in keyof Record & string]-?:
    | { name: name; ownedName: `${Owner}.${name}`; kind: KindOf<NonNullable<Record[name]>> }
    | FieldsIn<NonNullable<Record[name]>, name, Depth>;
}[keyof Record & string];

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
