/** `boxShadow` works on every platform, the older shadow styles on iOS only. */
export const boxShadow = (x: number, y: number, radius: number, color: string, opacity: number) => {
  const alpha = Math.round(opacity * 255);
  return `${x}px ${y}px ${radius}px ${color}${alpha.toString(16).padStart(2, '0')}`;
};
