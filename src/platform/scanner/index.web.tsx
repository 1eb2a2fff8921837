/*
 * Shows the camera in a video element and reports the codes in its picture. One effect opens the
 * camera on mount and stops it on unmount, another reads pictures in a loop while isScanning is
 * true, and a third switches the torch. They share only the video element, so the loop may start
 * before the camera is open. Until a picture has arrived, readCodes finds nothing and the loop
 * goes on.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { readCodes } from './readCodes';
import { toScannedCode } from './toScannedCode';
import type { ScannerPlatform } from './types';

/** The barcode of a VIN has some 300 bars, which a low resolution would blur. */
const camera: MediaStreamConstraints = {
  video: { facingMode: 'environment', width: { ideal: 1920 } },
};
const PAUSE_MS = 150;

export const ScannerView: ScannerPlatform['ScannerView'] = ({
  isScanning,
  isTorchOn,
  onCode,
  onFailure,
  style,
}) => {
  const video = useRef<HTMLVideoElement>(null);
  const reportCode = useEffectEvent(onCode);
  const reportFailure = useEffectEvent(onFailure);

  useEffect(() => {
    let isGone = false;
    let tracks: MediaStreamTrack[] = [];
    const stop = () => tracks.forEach((track) => track.stop());
    const open = async () => {
      const stream = await navigator.mediaDevices.getUserMedia(camera);
      tracks = stream.getTracks();
      // The view was removed while the camera was still opening. The cleanup had no tracks to stop
      // then, so the camera would stay on without this.
      if (isGone) stop();
      else video.current!.srcObject = stream;
    };
    open().catch(() => {
      if (!isGone) reportFailure();
    });
    return () => {
      isGone = true;
      stop();
    };
  }, []);

  useEffect(() => {
    if (!isScanning) return undefined;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const scan = async () => {
      try {
        const [code] = await readCodes(video.current!);
        if (isOver) return;
        // The next read is planned only after this one has finished, so slow reads don't pile up.
        timer = setTimeout(() => void scan(), PAUSE_MS);
        if (code) reportCode(toScannedCode(code.format, code.rawValue));
      } catch {
        // A failed read plans no further one, so the loop rests until isScanning is turned off and
        // on.
        if (!isOver) reportFailure();
      }
    };
    void scan();
    return () => {
      // Clearing the timer can't end a read that is under way, so this flag drops its result.
      isOver = true;
      clearTimeout(timer);
    };
  }, [isScanning]);

  useEffect(() => {
    const [track] = (video.current?.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
    // Few cameras have a torch in a browser, and the others reject this.
    track?.applyConstraints({ advanced: [{ torch: isTorchOn } as MediaTrackConstraintSet] }).catch(() => {});
  }, [isTorchOn]);

  return (
    <View style={style}>
      <video ref={video} autoPlay playsInline muted style={fill} />
    </View>
  );
};

const fill = {
  ...StyleSheet.flatten(StyleSheet.absoluteFill),
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
