/** Queues dialogs: each one is shown when the previous one has been closed. */
export const showOneAtATime = <Content>(show: (content: Content, close: () => void) => void) => {
  const waiting: Content[] = [];
  let isShowing = false;

  const showNext = () => {
    const [content] = waiting.splice(0, 1);
    isShowing = content !== undefined;
    if (content !== undefined) show(content, showNext);
  };

  return (content: Content) => {
    waiting.push(content);
    if (!isShowing) showNext();
  };
};
