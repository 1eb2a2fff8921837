import { useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { useIsMounted } from '@/components/kv-mobile-components/hooks/useIsMounted';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import { showAlert } from '@/platform/alert';
import { choosePhoto } from '@/platform/photos';
import { UNKNOWN_ERROR } from '../../api/reviewMappers';
import { uploadImage } from '../../api/reviewsApi';
import { imageToBlob, MAX_FILE_SIZE } from './imageToBlob';

/** The title and the text of an alert. */
type PhotoError = [title: string, message?: string];

/** Resolves to the URL of the uploaded photo, to an error, or to null if the customer has cancelled. */
async function addPhoto(from: 'library' | 'camera'): Promise<string | PhotoError | null> {
  const uri = await choosePhoto(from);
  if (uri === null) return null;
  if (uri === undefined) return ['Could not add the photo that you have chosen'];
  const file = await imageToBlob(uri);
  if (file.size > MAX_FILE_SIZE)
    return ['Could not add the photo that you have chosen, the file size is too large'];
  const photo = await uploadImage(file);
  if ('error' in photo) return ['Kestrova', photo.error];
  return photo.thumbnailUrl || ['Kestrova', UNKNOWN_ERROR];
}

/** Uploads a photo from the library or the camera to the reviews service. */
export function useAddPhoto(onAddPhoto: (url: string) => void) {
  const [isBusy, setIsBusy] = useState(false);
  const isMounted = useIsMounted();

  const add = async (from: 'library' | 'camera') => {
    setIsBusy(true);
    const result = await addPhoto(from).catch((error: unknown): PhotoError => {
      notifyAboutError(error);
      return ['Could not add the photo, that you have choosen'];
    });
    // If the form is closed, neither the photo nor an error matters any more.
    if (!isMounted()) return;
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
