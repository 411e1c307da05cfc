import { guid } from '@tolvik/common/format/guid';
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast, type ToastWithId } from './Toast';
import { useFailedChangeToasts } from './useFailedChangeToasts';
import { type AddToast, ToastContext } from './useToast';

const styles = StyleSheet.create({
  stack: {
    position: 'absolute',
    bottom: 40,
    left: 0,
    width: '100%',
    paddingHorizontal: 15,
    pointerEvents: 'box-none',
  },
});

/** Shows toasts over its children, with the newest at the bottom. */
export function ToastContextProvider({ children }: { children: ReactNode }) {
  const [toasts, setToasts] = useState<ToastWithId[]>([]);
  const remove = useCallback((id: string) => {
    setToasts((shown) => shown.filter((toast) => toast.id !== id));
  }, []);
  const addToast = useCallback<AddToast>(
    (toast) => {
      const id = guid();
      setToasts((shown) => [...shown, { ...toast, id }]);
      return () => remove(id);
    },
    [remove],
  );
  const context = useMemo(() => ({ addToast }), [addToast]);
  useFailedChangeToasts(addToast);
  return (
    <ToastContext value={context}>
      {children}
      {toasts.length > 0 ? (
        <View style={styles.stack}>
          {toasts.map((toast) => (
            <Toast key={toast.id} toast={toast} onRemove={remove} />
          ))}
        </View>
      ) : null}
    </ToastContext>
  );
}
