import type { ComponentProps } from "react";
import { View } from "react-native";
import { isInFront } from "#/navigation/navigation";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
import { type Failure, tellFailure } from "#/ui/dialogs/notify";
import { BodyText2 } from "#/ui/typography/Typography";
import { GigOrDays } from "./GigOrDays";

type About = ComponentProps<typeof GigOrDays>;
type News = About & { title: string; text: string };

/** For a worker who has gone on to another screen, and must know whether they are expected at work. */
export const tellOfGig = ({ title, text, ...about }: News) =>
  openNext({
    title,
    subTitle: text,
    customTextBody: (
      <View style={{ alignSelf: "stretch", marginTop: 20 }}>
        {about.days.length > 1 ? (
          <BodyText2 dark>{about.location?.name ?? about.gig.locationName}</BodyText2>
        ) : null}
        <GigOrDays {...about} />
      </View>
    ),
    negativeText: strings.ok,
  });

/** Why something failed. Who is still at the gig knows which one is meant. */
export function tellFailureOf(about: About, failure: Failure) {
  const { id: gigId } = about.gig;
  const isHere = isInFront("GigDetail", { gigId }) || isInFront("GigDetailFromChat", { gigId });
  if (isHere || failure.isOutlived) tellFailure(failure);
  else tellOfGig({ ...about, title: strings.whoops, text: failure.error });
}
