/** Queues dialogs: each one is shown when the previous one has been closed. */
export const showOneAtATime = <Content>(show: (content: Content, close: () => void) => void) => {
  const queue: Content[] = [];
  let isShowing = false;

  const showNext = () => {
    const [content] = queue.splice(0, 1);
    isShowing = content !== undefined;
    if (content !== undefined) show(content, showNext);
  };

  return (content: Content) => {
    queue.push(content);
    if (!isShowing) showNext();
  };
};
