import { StackView } from '@react-navigation/stack';

type Values = Record<string, unknown>;

/** Compares the values one by one, and those that are lists or tables again by their values. */
function isSame(one: Values, other: Values, isDeep = true): boolean {
  const names = Object.keys(one);
  const isSameValue = (name: string) => {
    const [value, next] = [one[name], other[name]];
    if (value === next) return true;
    return isDeep && !!value && !!next && typeof value === 'object' && isSame(value as Values, next as Values, false);
  };
  return names.length === Object.keys(other).length && names.every(isSameValue);
}

/**
 * A stack draws all its cards and headers anew once a card has come in, though nothing differs. Remove when the package
 * compares by itself.
 */
export function keepStacksQuiet() {
  StackView.prototype.shouldComponentUpdate = function (props, state) {
    return !isSame(this.props as never, props as never, false) || !isSame(this.state as never, state as never);
  };
}
