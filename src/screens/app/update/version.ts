type Relation = 'older' | 'newer' | 'same';

/** Compares two versions part by part; parts that aren't numbers count as equal. */
export function compareVersion(first: string, second: string): Relation {
  const [ours, theirs] = [first, second].map((version) => version.split('.').map((part) => Number.parseInt(part, 10)));
  for (let place = 0; place < Math.max(ours!.length, theirs!.length); place++) {
    const difference = (ours![place] ?? 0) - (theirs![place] ?? 0);
    if (difference < 0) return 'older';
    if (difference > 0) return 'newer';
  }
  return 'same';
}
