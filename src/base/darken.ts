const BLACK = '#000000';

/** Lowers a colour's lightness by so many points of 100. Anything but `#rrggbb` gives black. */
export function darken(color: string | undefined, points: number) {
  const digits = /^#([\da-f]{6})$/i.exec(color ?? '')?.[1];
  if (!digits) return BLACK;
  const channels = [0, 2, 4].map((start) => parseInt(digits.slice(start, start + 2), 16) / 255);
  const most = Math.max(...channels);
  const least = Math.min(...channels);
  const light = (most + least) / 2;
  const darker = Math.max(0, light - points / 100);
  const reach = (lightness: number) => 1 - Math.abs(2 * lightness - 1); // how far apart the channels are at full saturation
  const scale = reach(light) ? reach(darker) / reach(light) : 0;
  const write = (channel: number) => Math.round((darker + (channel - light) * scale) * 255);
  return `#${channels.map((channel) => write(channel).toString(16).padStart(2, '0')).join('')}`;
}
