/*
 * Keeps the one chosen value of a set of options and passes it down through a context, together
 * with the function that changes it. A choice made below goes through `choose`, which stores it
 * and then tells the owner.
 */
import { createContext, type PropsWithChildren, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useNews } from "../hooks/useNews";

type Choice = { chosen: string; choose: (value: string) => void };

/** What a `RadioButton` reads of its group. */
export const ChoiceContext = createContext<Choice | null>(null);

type Props<Value extends string> = PropsWithChildren<{
  /** The group keeps the choice from then on, until another default comes. */
  selectedDefault?: Value;
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}>;

export function RadioButtonGroup<Value extends string>({
  selectedDefault,
  onChange,
  style,
  children,
}: Props<Value>) {
  const [chosen, setChosen] = useState<string>(selectedDefault ?? "");
  useNews(selectedDefault, setChosen);
  function choose(value: string) {
    // Choosing the same option again ends here, so `onChange` hears of changes only.
    if (value === chosen) return;
    setChosen(value);
    onChange(value as Value);
  }
  return (
    <ChoiceContext.Provider value={{ chosen, choose }}>
      <View role="radiogroup" style={style}>
        {children}
      </View>
    </ChoiceContext.Provider>
  );
}
