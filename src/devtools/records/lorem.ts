const words = `
  lorem ipsum dolor sit amet consectetur adipiscing elit sed do eiusmod tempor incididunt ut labore et dolore magna
  aliqua ut enim ad minim veniam quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat duis
  aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur excepteur sint
  occaecat cupidatat non proident sunt in culpa qui officia deserunt mollit anim id est laborum
`.match(/\S+/g)!;

/** Hashes a text to four words of 32 bits. */
function cyrb128(text: string) {
  let [h1, h2, h3, h4] = [0x6a09e667, 0xbb67ae85, 0x3c6ef372, 0xa54ff53a];
  for (let at = 0; at < text.length; at++) {
    const unit = text.charCodeAt(at);
    h1 = h2 ^ Math.imul(h1 ^ unit, 0x239b961b);
    h2 = h3 ^ Math.imul(h2 ^ unit, 0xab0e9789);
    h3 = h4 ^ Math.imul(h3 ^ unit, 0x38b34ae5);
    h4 = h1 ^ Math.imul(h4 ^ unit, 0xa1e38b93);
  }
  h1 = Math.imul(h3 ^ (h1 >>> 18), 0x239b961b);
  h2 = Math.imul(h4 ^ (h2 >>> 22), 0xab0e9789);
  h3 = Math.imul(h1 ^ (h3 >>> 17), 0x38b34ae5);
  h4 = Math.imul(h2 ^ (h4 >>> 19), 0xa1e38b93);
  h1 ^= h2 ^ h3 ^ h4;
  return [h1, h2 ^ h1, h3 ^ h1, h4 ^ h1].map((word) => word >>> 0) as [number, number, number, number];
}

/** A random generator for numbers from 0 to below 1. */
function sfc32(a: number, b: number, c: number, d: number) {
  return () => {
    let t = (a + b) | 0;
    a = b ^ (b >>> 9);
    b = (c + (c << 3)) | 0;
    c = (c << 21) | (c >>> 11);
    d = (d + 1) | 0;
    t = (t + d) | 0;
    c = (c + t) | 0;
    return (t >>> 0) / 2 ** 32;
  };
}

const drawFrom = (seed: string) => sfc32(0x9e3779b9, 0x243f6a88, 0xb7e15162, cyrb128(seed)[0]);

/** So many sentences, always the same for a seed. A count below 1 gives a single short one: 0.3 has three words. */
export function loremIpsum(seed: string, count: number) {
  const draw = drawFrom(seed);
  const sentences = Array.from({ length: Math.ceil(count) }, () => {
    const length = Math.floor(count < 1 ? count * 10 : draw() * 10 + 4);
    const sentence = Array.from({ length }, () => words[Math.floor(draw() * words.length)]).join(' ');
    return sentence.charAt(0).toUpperCase() + sentence.slice(1);
  });
  return `${sentences.join('. ')}.`;
}

/** A colour, always the same for a seed. `or` 0xc0c0c0 makes it light, `and` 0x7f7f7f dark. */
export function loremColorum(seed: string, or = 0, and = 0xffffff) {
  const color = (Math.floor(drawFrom(seed)() * 0xffffff) & and) | or;
  return `#${color.toString(16).padStart(6, '0')}`;
}

export const __TESTING__ = { sfc32, cyrb128 };
