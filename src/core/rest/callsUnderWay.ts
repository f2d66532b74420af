let callsUnderWay = 0;

/** Whether somebody still waits for an answer of the server. */
export const isCalling = () => callsUnderWay > 0;

export async function countCall(call: Promise<Response>) {
  callsUnderWay += 1;
  try {
    return await call;
  } finally {
    callsUnderWay -= 1;
  }
}
