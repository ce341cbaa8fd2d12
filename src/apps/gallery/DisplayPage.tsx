/*
 * Shows the widgets that only display something, such as images, labels, money, toasts,
 * indicators, a pager and empty states. Most samples are fixed props without state. The page keeps
 * two values: which profile picture is open, and the page that the pager and its dots share.
 * Pictures come from an inline image, and the refresh action is a plain timer, so neither depends
 * on a server. The empty states at the end are generated from the keys of their image table.
 */
import { useState } from "react";
import { View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ConnectionAbstract } from "#/shared/people/ConnectionAbstract";
import { ProfilePictureWidget } from "#/shared/people/ProfilePictureWidget";
import { EmptyStateImages } from "#/ui/artwork/emptyStates";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { EmptyState } from "#/ui/display/EmptyState";
import { GigMetadata } from "#/ui/display/GigMetadata";
import { activityIndicator, animationGifIndicator } from "#/ui/display/indicators";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { PageTitle } from "#/ui/display/PageTitle";
import { refreshControl } from "#/ui/display/refreshControl";
import { StepCounter } from "#/ui/display/StepCounter";
import { Toast } from "#/ui/display/Toast";
import { TryAgain } from "#/ui/display/TryAgain";
import { PageDots } from "#/ui/pager/PageDots";
import { Pager } from "#/ui/pager/Pager";
import { Logo } from "#/ui/typography/Logo";
import { BodyText1 } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

/**
 * An SVG inside a data URI, so the photo loads without a network. The `#` of the colour has to be
 * written as `%23`, since a bare `#` would start the fragment of the URI and cut the image off
 * there.
 */
const photoUrl =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 60 60'%3E%3Cpath fill='%23F5A623' d='M0 0h60v60H0z'/%3E%3Ccircle cx='30' cy='24' r='12'/%3E%3Cellipse cx='30' cy='58' rx='22' ry='20'/%3E%3C/svg%3E";
/**
 * Made once outside the component, so the image samples get the same object on each render and an
 * effect or memo that compares `source` by reference sees no change.
 */
const photo = { uri: photoUrl };
/**
 * Shared by the samples that set items side by side; `flexWrap` lets them continue on a next line
 * on narrow screens. `as const` keeps "row" and "wrap" as literals, because the style types don't
 * accept a plain `string`. Spread over by a later style in an array, as in the indicator sample,
 * it can still get a height.
 */
const row = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 } as const;
/**
 * Returns a new promise on each call, which resolves after one second and never rejects. Given to
 * `refreshControl`, it stands for a reload that takes a while and succeeds.
 */
const wait = () => new Promise((done) => setTimeout(done, 1000));

export function DisplayPage() {
  // One value answers two questions: whether the picture is open, and with what. `null` is closed,
  // "no photo" is open with a `photoUrl` of `null`. A pair of booleans would also allow states
  // that make no sense here.
  const [open, setOpen] = useState<"photo" | "no photo" | null>(null);
  // Counts from 0 and is the single source for `Pager` and `PageDots`: a swipe and a press on a
  // dot both set it, so they can't drift apart. The `count` of 3 is written by hand and must match
  // the number of children in the pager.
  const [page, setPage] = useState(0);
  // `connectionCount` is larger than the list of three profiles on purpose of the sample: 12
  // connections, 3 with a picture. Those three share one photo and differ by id. The toast, the
  // indicators and the first empty state stand in boxes of a fixed height, which gives them a
  // bounded area inside the page. In the last map, `Object.keys` returns plain strings, so the
  // cast restores the key type; it holds because the keys come from that same object.
  return (
    <Samples>
      <Sample name="AsyncImage: photo, no photo, square, wide">
        <View style={row}>
          <AsyncImage source={photo} size={60} />
          <AsyncImage size={60} />
          <AsyncImage source={photo} size={60} hasCorners={false} />
          <AsyncImage source={photo} width={100} height={60} hasCorners={false} />
        </View>
      </Sample>
      <Sample name="ProfilePictureWidget">
        <View style={row}>
          <KelvoButton onPress={() => setOpen("photo")}>PHOTO</KelvoButton>
          <KelvoButton onPress={() => setOpen("no photo")}>NO PHOTO</KelvoButton>
        </View>
        <ProfilePictureWidget
          visible={open !== null}
          onRequestClose={() => setOpen(null)}
          photoUrl={open === "photo" ? photoUrl : null}
        />
      </Sample>
      <Sample name="ConnectionAbstract">
        <ConnectionAbstract
          connectionProfiles={[1, 2, 3].map((id) => ({ id, photoUrl }))}
          connectionCount={12}
          onClick={() => {}}
        />
      </Sample>
      <Sample name="Logo">
        <Logo color={colors.basil} />
      </Sample>
      <Sample name="Toast">
        <View style={{ height: 40 }}>
          <Toast text="You act as Ana" repeatAfter={4000} />
        </View>
      </Sample>
      <Sample name="TryAgain">
        <TryAgain reload={() => {}} />
      </Sample>
      <Sample name="PageTitle, StepCounter">
        <PageTitle title="Create your account" subtitle="It takes two minutes." />
        <StepCounter currentStep={2} totalSteps={4} />
      </Sample>
      <Sample name="MoneyLabel: rate, total, isDark, isGrey with isSmall and dollarAmountOnly, negative">
        <View style={row}>
          <MoneyLabel rate={2500} unit="/HR" />
          <MoneyLabel rate={123450} />
          <MoneyLabel rate={2500} unit="/HR" isDark isBebasNeueRegularFont />
          <MoneyLabel rate={2150} unit="/HR" isGrey isSmall dollarAmountOnly />
          <MoneyLabel rate={-1250} />
        </View>
      </Sample>
      <Sample name="GigMetadata: plain, isRegularTextFirst, isRegularTextCaption">
        <View style={row}>
          <GigMetadata semiboldTextCopy="9:00AM - 5:00PM" />
          <GigMetadata semiboldTextCopy="21 - 30" regularTextCopy="hrs / wk" />
          <GigMetadata
            semiboldTextCopy="March 12"
            regularTextCopy="You will receive this payment by"
            isRegularTextFirst
          />
          <GigMetadata
            semiboldTextCopy="9:02AM"
            regularTextCopy="Started:"
            isRegularTextFirst
            isRegularTextCaption
          />
        </View>
      </Sample>
      <Sample name="activityIndicator, animationGifIndicator">
        <View style={[row, { height: 100 }]}>
          {activityIndicator("small")}
          {activityIndicator("large")}
          {animationGifIndicator(80)}
        </View>
      </Sample>
      <Sample name="Pager, PageDots">
        <Pager index={page} onChange={setPage} width={300} style={{ width: 300, height: 40 }}>
          <BodyText1>Swipe, or press a dot</BodyText1>
          <BodyText1>The second page</BodyText1>
          <BodyText1>The last page</BodyText1>
        </Pager>
        <PageDots count={3} index={page} onPress={setPage} />
      </Sample>
      <Sample name="EmptyState with refreshControl">
        <View style={{ height: 420 }}>
          <EmptyState
            header="You have no offers"
            subtext={
              <>
                New gigs come all day. Invite a restaurant and <BodyText1 bold>earn $100</BodyText1>
              </>
            }
            buttonText="INVITE"
            refreshControl={refreshControl(wait)}
            showAnimation
          />
        </View>
      </Sample>
      {Object.keys(EmptyStateImages).map((imageKey) => (
        <Sample key={imageKey} name={imageKey}>
          <EmptyState imageKey={imageKey as keyof typeof EmptyStateImages} header={imageKey} />
        </Sample>
      ))}
    </Samples>
  );
}
