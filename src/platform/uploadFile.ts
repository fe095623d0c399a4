type Picked = { path: string; mime?: string; name: string };

/** A picked file in the form that `FormData` needs. */
export const uploadFile = async ({ path, mime, name }: Picked): Promise<unknown> => ({ uri: path, type: mime, name });
