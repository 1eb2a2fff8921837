import { useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { useIsOpen } from '@/components/kv-mobile-components/hooks/useIsOpen';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import { showAlert } from '@/platform/alert';
import { choosePhoto } from '@/platform/photos';
import { UNEXPLAINED_ERROR } from '../../api/reviewMappers';
import { uploadImage } from '../../api/reviewsApi';
import { imageToBlob, MAX_FILE_SIZE } from './imageToBlob';

/** Tells what is wrong as the title of an alert, with more to say or not. */
type Complaint = [title: string, message?: string];

/** The address of the uploaded photo; a complaint when there is none; nothing when the customer doesn't want to. */
async function addPhoto(from: 'library' | 'camera'): Promise<string | Complaint | null> {
  const uri = await choosePhoto(from);
  if (uri === null) return null;
  if (!uri) return ['Could not add the photo that you have chosen'];
  const file = await imageToBlob(uri);
  if (file.size > MAX_FILE_SIZE)
    return ['Could not add the photo that you have chosen, the file size is too large'];
  const photo = await uploadImage(file);
  if ('error' in photo) return ['Kestrova', photo.error];
  return photo.thumbnailUrl || ['Kestrova', UNEXPLAINED_ERROR];
}

/** Gets a photo from the customer to the reviews service. */
export function useAddPhoto(onAddPhoto: (url: string) => void) {
  const [isBusy, setIsBusy] = useState(false);
  const isOpen = useIsOpen();

  const add = async (from: 'library' | 'camera') => {
    setIsBusy(true);
    const result = await addPhoto(from).catch((error: unknown): Complaint => {
      notifyAboutError(error);
      return ['Could not add the photo, that you have choosen'];
    });
    // Nobody wants to hear of a photo for a form that they have left.
    if (!isOpen()) return;
    setIsBusy(false);
    if (typeof result === 'string') onAddPhoto(result);
    else if (result) showAlert(...result);
  };

  return {
    isBusy,
    chooseFromLibrary: () => void add('library'),
    takePhoto: () => withCameraPermission(() => void add('camera')),
  };
}
