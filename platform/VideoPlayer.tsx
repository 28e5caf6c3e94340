import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

/** Plays a video from the device or a server, with the system's controls; it fills its box. */
export function VideoPlayer({ uri }: { uri: string }) {
  const player = useVideoPlayer(uri, (created) => created.play());
  return (
    <VideoView
      player={player}
      contentFit="contain"
      // Else a tap on the controls would also press the screen around them, which closes the video.
      onStartShouldSetResponder={() => true}
      style={StyleSheet.absoluteFill}
    />
  );
}
