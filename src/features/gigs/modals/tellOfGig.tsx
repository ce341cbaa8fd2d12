import type { ComponentProps } from "react";
import { View } from "react-native";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
import { GigOrDays } from "./GigOrDays";

type News = ComponentProps<typeof GigOrDays> & { title: string; text: string };

/** For a worker who has gone on to another screen, and must know whether they are expected at work. */
export const tellOfGig = ({ title, text, ...about }: News) =>
  openNext({
    title,
    subTitle: text,
    customTextBody: (
      <View style={{ alignSelf: "stretch", marginTop: 20 }}>
        <GigOrDays {...about} />
      </View>
    ),
    negativeText: strings.ok,
  });
