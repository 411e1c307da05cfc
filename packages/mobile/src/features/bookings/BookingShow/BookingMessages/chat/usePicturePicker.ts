import { translate } from '@tolvik/common/texts/translate';
import { useRef, useState } from 'react';
import type { Picture } from '@/core/http/filePart';
import { pickPicture } from '@/integrations/pictures/pickPicture';

const t = translate('components.messages');

/** Opens the camera or the gallery. Further presses are ignored until it closes. */
export const usePicturePicker = (onPick: (picture: Picture) => void) => {
  const [imageError, setImageError] = useState('');
  const isPicking = useRef(false);

  const onAction = async (source: 'camera' | 'gallery') => {
    if (isPicking.current) return;
    isPicking.current = true;
    setImageError('');
    try {
      const picture = await pickPicture(source);
      if (picture) onPick(picture);
    } catch {
      setImageError(t('.image_error'));
    } finally {
      isPicking.current = false;
    }
  };

  return { imageError, onAction };
};
