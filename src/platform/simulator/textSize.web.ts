import type { TextProps, TextStyle } from "react-native";

const enlarge = (css: string) =>
  css.replace(/(font|font-size|line-height): ?([\d.]+px)/g, "$1:calc($2 * var(--text-size))");

/** Call it before the first style is made. */
export function enlargeTexts(size: number) {
  document.documentElement.style.setProperty("--text-size", String(size));

  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    return insertRule.call(this, enlarge(rule), index);
  };
  // What changes from one drawing to the next stands in the element itself.
  for (const [key, name] of [
    ["fontSize", "font-size"],
    ["lineHeight", "line-height"],
  ] as const) {
    Object.defineProperty(CSSStyleDeclaration.prototype, key, {
      set(value: string) {
        this.setProperty(name, enlarge(`${name}:${value}`).slice(name.length + 1));
      },
    });
  }

  // These bring styles of their own.
  const { Text, TextInput } = require("react-native");
  keepLimits(Text, size);
  keepLimits(TextInput, size);
}

type View = { render: (props: TextProps, ref: unknown) => unknown };

/** Some texts grow only so far, or not at all. The browser's own views don't know of that. */
function keepLimits(view: View, size: number) {
  const { render } = view;
  view.render = (props, ref) => {
    const { allowFontScaling = true, maxFontSizeMultiplier: limit, style } = props;
    if (allowFontScaling && !limit) return render(props, ref);
    const own = { "--text-size": String(allowFontScaling ? Math.min(size, limit ?? size) : 1) };
    return render({ ...props, style: [style, own as TextStyle] }, ref);
  };
}
