let callsUnderWay = 0;

/** Whether any call to the API is still waiting for its answer. */
export const isCalling = () => callsUnderWay > 0;

export async function countCall(call: Promise<Response>) {
  callsUnderWay += 1;
  try {
    return await call;
  } finally {
    callsUnderWay -= 1;
  }
}
