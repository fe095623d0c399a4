type Picked = { path: string; mime?: string; name: string };

export async function uploadFile({ path, mime, name }: Picked): Promise<unknown> {
  const content = await (await fetch(path)).blob();
  return new File([content], name, { type: mime ?? content.type });
}
