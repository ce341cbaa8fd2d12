import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import type { ApiResult } from "#/state/api/call";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "../../bars/PresentedNavigationBar";
import type { ButtonType } from "../../buttons/KelvoButton";
import { EmptyState } from "../../display/EmptyState";
import { activityIndicator } from "../../display/indicators";
import { TryAgain } from "../../display/TryAgain";
import { useLoad } from "../../hooks/useLoad";
import { ActionButtonView } from "../../keyboard/ActionButtonView";
import { Window } from "../../windows/Window";
import { ChooseList, type ListProps } from "./ChooseList";
import { type Choice, type ChooseWidgetItem, isChoice } from "./items";
import { SearchBar } from "./SearchBar";

type Props<Item extends ChooseWidgetItem> = Omit<
  ListProps<Item>,
  "searchText" | "selected" | "onPick"
> & {
  visible: boolean;
  title?: string;
  /** What the screen holds as chosen. Its id or value finds the row, its name only without either. */
  value: Choice | null | undefined;
  /** The picked item. Closing without a pick hands back the marked one, if there is any. */
  onRequestClose: (item: Item | undefined) => void;
  /** Loads `values` while there are none. */
  fetch?: () => Promise<ApiResult>;
  showSearchBar?: boolean;
  showsActionButton?: boolean;
  actionButtonTitle?: string;
  actionButtonType?: ButtonType;
  onActionButtonSubmit?: () => void;
  customRenderHeader?: () => ReactNode;
  customRenderButton?: () => ReactNode;
};

/** A page with a list from which one item is chosen. The screen hides it in `onRequestClose`. */
export function ChooseWidget<Item extends ChooseWidgetItem>({ visible, ...page }: Props<Item>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: ahead of the first opening.
  useEffect(() => {
    if (!visible && page.values.length === 0) page.fetch?.();
  }, []);
  return visible ? <Page {...page} /> : null;
}

/** For a page without a row. Each opening asks anew. */
function NoValues({ fetch }: { fetch: () => Promise<ApiResult> }) {
  const load = useLoad(fetch);
  if (load.isLoading) return activityIndicator("large");
  return load.error ? <TryAgain {...load} /> : <EmptyState header={strings.no_results_found} />;
}

/** The picked row is shown as marked for a moment, before the page closes. */
const PICK_SHOWS_FOR = 200;

function Page<Item extends ChooseWidgetItem>({
  title,
  value,
  onRequestClose,
  showSearchBar = false,
  showsActionButton = false,
  actionButtonTitle = "",
  actionButtonType,
  onActionButtonSubmit,
  customRenderHeader,
  customRenderButton,
  fetch,
  ...list
}: Omit<Props<Item>, "visible">) {
  const [searchText, setSearchText] = useState("");
  const [picked, setPicked] = useState<Item>();
  const selected =
    picked ?? (value ? list.values.find((item) => isChoice(value, item)) : undefined);

  function close() {
    setPicked(undefined);
    onRequestClose(selected);
  }
  const latestClose = useRef(close);
  latestClose.current = close;
  useEffect(() => {
    if (!picked) return;
    const timer = setTimeout(() => latestClose.current(), PICK_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [picked]);

  function renderFoot() {
    if (!showsActionButton) return customRenderButton?.();
    return (
      <ActionButtonView
        type={actionButtonType}
        title={actionButtonTitle}
        onPress={() => onActionButtonSubmit?.()}
      />
    );
  }

  function renderList() {
    if (list.values.length > 0) {
      return <ChooseList {...list} {...{ searchText, selected }} onPick={setPicked} />;
    }
    // Without `fetch` the screen itself knows what is on its way.
    return fetch ? <NoValues fetch={fetch} /> : activityIndicator("large");
  }

  return (
    <Window visible onRequestClose={close}>
      <View style={[ModalStyle.container, styles.page]}>
        {customRenderHeader ? (
          customRenderHeader()
        ) : (
          <PresentedNavigationBar title={title} showClose onPressLeft={close} />
        )}
        {showSearchBar ? (
          <View style={styles.search}>
            <SearchBar onSearch={setSearchText} />
          </View>
        ) : null}
        {renderList()}
        {renderFoot()}
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  search: { marginHorizontal: 16 },
});
