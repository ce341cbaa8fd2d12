/*
 * Shows three introduction pages that follow each other by themselves and start over after the
 * last. The timer, the pager and the dots all read or set the same index, so the page shown and
 * the active dot stay in step.
 */
import { type ComponentType, useEffect, useState } from "react";
import { PixelRatio, StyleSheet, View } from "react-native";
import { CORVANE_INTRODUCTION_SCALE } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { strings } from "#/strings/tableA";
import { PageDots } from "#/ui/pager/PageDots";
import { Pager } from "#/ui/pager/Pager";
import { normalize } from "#/ui/typography/normalize";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { NetworkPicture, ReputationPicture, TalkPicture } from "./pictures";

/**
 * The titles double as React keys, so no two may be equal. The strings are read once, when this
 * module loads.
 */
const pages = [
  {
    Picture: TalkPicture,
    title: strings.stay_in_touch,
    content: strings.stay_in_touch_description,
  },
  {
    Picture: NetworkPicture,
    title: strings.build_your_network,
    content: strings.build_your_network_description,
  },
  {
    Picture: ReputationPicture,
    title: strings.own_your_reputation,
    content: strings.own_your_reputation_description,
  },
];

const TURNS_EVERY_MS = 7_000;

/** On a small phone with large texts the words need the place of the picture. */
const hasRoom = () => device.window.height / PixelRatio.getFontScale() > 550;

/** Turns its pages by itself. */
export function CorvaneOnboardingIntroductionSwiper() {
  const [index, setIndex] = useState(0);
  // A new timeout for each index instead of one interval: a page reached by hand also gets its
  // full 7 seconds. With three pages, index 2 leads to 3 % 3 = 0. The cleanup also stops the timer
  // on unmount.
  useEffect(() => {
    const timer = setTimeout(() => setIndex((index + 1) % pages.length), TURNS_EVERY_MS);
    return () => clearTimeout(timer);
  }, [index]);

  return (
    <View>
      <Pager index={index} onChange={setIndex}>
        {pages.map((page) => (
          <CorvaneSwiperPage key={page.title} {...page} />
        ))}
      </Pager>
      <PageDots
        count={pages.length}
        index={index}
        onPress={setIndex}
        size={12}
        gap={8}
        dotStyle={styles.dot}
        activeDotStyle={styles.activeDot}
      />
    </View>
  );
}

type PageProps = { Picture: ComponentType; title: string; content: string };

/**
 * The picture and its minimum height come and go together. A window 800 high at font scale 1.5
 * counts as 533, below 550, so only the words show; at scale 1 it counts as 800 and the picture
 * appears.
 */
const CorvaneSwiperPage = ({ Picture, title, content }: PageProps) => (
  <View style={[styles.page, hasRoom() && styles.pictured]}>
    {hasRoom() && <Picture />}
    <Header2 maxFontSizeMultiplier={1.3} style={styles.title}>
      {title}
    </Header2>
    <BodyText2 maxFontSizeMultiplier={1.5} style={styles.content}>
      {content}
    </BodyText2>
  </View>
);

/**
 * Shared by both dots, so the active one differs by its filling and not by its size.
 */
const ring = { borderWidth: 1, borderColor: "white" };

const styles = StyleSheet.create({
  page: {
    alignItems: "center",
    justifyContent: "center",
    paddingBottom: 12 * CORVANE_INTRODUCTION_SCALE,
  },
  pictured: { minHeight: 274 * CORVANE_INTRODUCTION_SCALE },
  title: {
    marginTop: 20 * CORVANE_INTRODUCTION_SCALE,
    marginBottom: 8 * CORVANE_INTRODUCTION_SCALE,
    fontSize: normalize(22),
    color: "white",
    textAlign: "center",
  },
  content: { width: "82%", fontSize: normalize(14), color: "white", textAlign: "center" },
  dot: ring,
  activeDot: { ...ring, backgroundColor: "white" },
});
