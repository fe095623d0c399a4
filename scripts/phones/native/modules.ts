// How the app reaches native code: objects with the modules that the linked packages declare.
import type { Answers, Call, RunningApp } from './running';

const basics: Record<string, unknown> = { String: '', Boolean: false, Number: 0, Double: 0, Int32: 0, Nullable: null };

/** The emptiest value of a type. */
function emptyOf({ type, name, elementType, properties }: any, part: any): unknown {
  const kind = type.replace('TypeAnnotation', '');
  if (kind === 'Void' || kind in basics) return basics[kind];
  if (kind === 'Array') return [];
  if (kind === 'Promise') return Promise.resolve(emptyOf(elementType, part));
  if (kind === 'TypeAlias') return emptyOf(part.aliasMap[name], part);
  const needed = properties?.filter(({ optional }: any) => !optional) ?? [];
  return Object.fromEntries(needed.map((field: any) => [field.name, emptyOf(field.typeAnnotation, part)]));
}

export class EventEmitter {
  listeners = new Map<string, Set<Call>>();
  addListener(name: string, listener: Call) {
    this.listeners.set(name, (this.listeners.get(name) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Call) {
    this.listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.listeners.delete(name);
  }
  emit(name: string, ...details: unknown[]) {
    this.listeners.get(name)?.forEach((listener) => listener(...details));
  }
}
export class SharedObject extends EventEmitter {}

const expoMembers: Record<string, () => unknown> = {
  AsyncFunction: () => async () => null,
  Function: () => () => null,
  Class: () => class extends SharedObject {},
};

/** An object whose properties are made on first use. */
const lazily = (make: (name: string) => unknown) =>
  new Proxy<Record<string, unknown>>(
    {},
    {
      get: (made, name) => (typeof name === 'string' ? (made[name] ??= make(name)) : undefined),
    },
  );

/** The modules of React Native packages. */
export const nativeModules = ({ linked: { modules } }: RunningApp, answers: Answers) =>
  lazily((name) => {
    const part = modules[name];
    const methods = part?.spec.methods.map(({ name: method, typeAnnotation }: any) => {
      const { returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      return [method, answers[`${name}.${method}`] ?? (() => emptyOf(returnTypeAnnotation, part))];
    });
    return methods && Object.fromEntries(methods);
  });

/** The modules of Expo packages. `manifest`: the app's settings, which each of them has. */
export const expoModules = ({ linked: { expo }, soon }: RunningApp, answers: Answers, manifest: object) =>
  lazily((name) => {
    const members = expo[name]?.map(([kind, member]) => {
      const answer = answers[`${name}.${member}`] ?? expoMembers[kind!]?.() ?? null;
      // Native code takes its time, without which the app may wait for itself for ever.
      const later: Call = (...args) => new Promise((resolve) => soon(() => resolve((answer as Call)(...args))));
      return [member, kind === 'AsyncFunction' ? later : answer];
    });
    return (
      members &&
      Object.assign(new EventEmitter(), Object.fromEntries(members), {
        manifest,
        executionEnvironment: 'bare',
        __expo_module_name__: name,
      })
    );
  });
