/** The address of a picture of the media host in a smaller size: the one that posts need, unless told otherwise. */
export function cloudinaryScaledUrl(address: string, pixels = 1000) {
  const width = address.endsWith('.gif') ? 'auto' : pixels;
  return address.replace('upload/', `upload/c_scale,w_${width}/`);
}
