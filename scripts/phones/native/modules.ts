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

/** Complains of answers for members that an upgrade has removed or renamed. */
export function checkAnswers({ linked: { modules, expo }, tell }: RunningApp, answers: Answers) {
  for (const answer of Object.keys(answers)) {
    const [name, member] = answer.split('.') as [string, string];
    const members = modules[name]?.spec.methods.map((method: any) => method.name) ?? expo[name]?.map(([, own]) => own);
    if (members && !members.includes(member)) tell(`scripts/phones/native answers for ${answer}, which is gone`);
  }
}

/** An object whose properties are made on first use. */
const lazily = (make: (name: string) => unknown) =>
  new Proxy<Record<string, unknown>>(
    {},
    {
      get: (made, name) => (typeof name === 'string' ? (made[name] ??= make(name)) : undefined),
    },
  );

/** The modules of React Native packages. */
export const nativeModules = (app: RunningApp, answers: Answers) =>
  lazily((name) => {
    if (name.startsWith('NativeRNFB') && !app.settings.firebase) return undefined; // isn't linked
    const part = app.linked.modules[name];
    const methods = part?.spec.methods.map(({ name: method, typeAnnotation }: any) => {
      const { returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      const giveNothing: Call = (...args) => {
        const isAwaited =
          !returnTypeAnnotation.type.startsWith('Void') || args.some((arg) => typeof arg === 'function');
        if (isAwaited) app.leaveUnanswered(`${name}.${method}`);
        return emptyOf(returnTypeAnnotation, part);
      };
      return [method, answers[`${name}.${method}`] ?? giveNothing];
    });
    return methods ? Object.fromEntries(methods) : app.leaveUnanswered(name);
  });

/** The modules of Expo packages. */
export const expoModules = (app: RunningApp, answers: Answers) =>
  lazily((name) => {
    const { expo, manifest } = app.linked;
    if (!expo[name]) return app.leaveUnanswered(name);
    const members = expo[name].map(([kind, member]) => {
      const answer = answers[`${name}.${member}`];
      if (kind === 'Class') return [member, answer ?? class extends SharedObject {}];
      if (!/Function/.test(kind!)) return [member, answer ?? null];
      const giveNothing = () => {
        app.leaveUnanswered(`${name}.${member}`);
        return null;
      };
      const call = (answer as Call) ?? giveNothing;
      // Native code takes its time, without which the app may wait for itself for ever.
      const later: Call = (...args) => new Promise((resolve) => app.soon(() => resolve(call(...args))));
      return [member, kind === 'AsyncFunction' ? later : call];
    });
    return Object.assign(new EventEmitter(), Object.fromEntries(members), {
      manifest: { ...manifest, extra: { ...manifest.extra, ...app.settings } },
      executionEnvironment: 'bare',
      __expo_module_name__: name,
    });
  });
