type Picked = { path: string; mime?: string; name: string };

/** What a request sends for a file that the member has picked. */
export const uploadFile = async ({ path, mime, name }: Picked): Promise<unknown> => ({ uri: path, type: mime, name });
