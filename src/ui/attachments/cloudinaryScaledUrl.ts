/** The address under which the media host gives a picture in a smaller size: without `pixels`, the one for posts. */
export function cloudinaryScaledUrl(address: string, pixels = 1000) {
  const width = address.endsWith('.gif') ? 'auto' : pixels;
  return address.replace('upload/', `upload/c_scale,w_${width}/`);
}
