/** The address of a picture of the media host in the size that posts need. */
export function cloudinaryScaledUrl(address: string) {
  const width = address.endsWith('.gif') ? 'auto' : 1000;
  return address.replace('upload/', `upload/c_scale,w_${width}/`);
}
