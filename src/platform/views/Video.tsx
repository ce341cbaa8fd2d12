import { useEventListener } from "expo";
import { useVideoPlayer, type VideoPlayer, VideoView } from "expo-video";
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";

type Props = {
  ref?: Ref<{ enterFullScreen: () => void }>;
  uri: string;
  isPlaying: boolean;
  /** From 0 to 1, four times a second. */
  onProgress: (part: number) => void;
  onEnd: () => void;
  onFail: () => void;
  onLeaveFullScreen: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A film from the net. It has no buttons of its own, except on the whole screen. */
export function Video({
  ref,
  uri,
  isPlaying,
  onProgress,
  onEnd,
  onFail,
  onLeaveFullScreen,
  style,
}: Props) {
  const view = useRef<VideoView>(null);
  const [isWhole, setIsWhole] = useState(false);
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  useImperativeHandle(ref, () => ({
    enterFullScreen: () => {
      void view.current?.enterFullscreen();
    },
  }));

  useEffect(() => {
    if (isPlaying) start(player, uri);
    else player.pause();
  }, [player, uri, isPlaying]);

  useEventListener(player, "timeUpdate", ({ currentTime }) =>
    onProgress(player.duration > 0 ? currentTime / player.duration : 0),
  );
  useEventListener(player, "playToEnd", () => {
    player.currentTime = 0;
    // On iOS 27 its own buttons can be missing there.
    if (isWhole) void view.current?.exitFullscreen();
    onEnd();
  });
  useEventListener(player, "statusChange", ({ status }) => {
    if (status === "error") onFail();
  });

  return (
    <VideoView
      ref={view}
      player={player}
      // Nothing else leads back from the whole screen.
      nativeControls={isWhole}
      contentFit={isWhole ? "contain" : "cover"}
      onFullscreenEnter={() => setIsWhole(true)}
      onFullscreenExit={() => {
        setIsWhole(false);
        // They may have started it.
        player.pause();
        onLeaveFullScreen();
      }}
      style={style}
    />
  );
}

/** After a failure it has to be fetched again. */
async function start(player: VideoPlayer, uri: string) {
  if (player.status === "error") await player.replaceAsync(uri);
  player.play();
}
