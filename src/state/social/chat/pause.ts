/** Until the chat may have caught up. */
export const pause = () => new Promise((done) => setTimeout(done, 500));
