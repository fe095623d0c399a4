export const isWriting = () => document.activeElement?.matches('input, textarea') ?? false;
