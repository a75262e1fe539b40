/**
 * Fetches the picture, then has the browser download it through a temporary link.
 */
export async function savePicture(address: string): Promise<void> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The picture was refused: ${answer.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  // A path that ends in a slash yields no name, hence the fallback.
  link.download = new URL(address, location.href).pathname.split('/').pop() || 'picture';
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
}
