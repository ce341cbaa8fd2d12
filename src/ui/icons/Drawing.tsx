import Svg, { Path, type SvgProps } from "react-native-svg";

type Props = SvgProps & { size: [width: number, height: number]; d?: string };

/** What icons and pictures are drawn on, measured in points. Most need a single path, `d`. */
export function Drawing({ size: [width, height], d, children, style, ...props }: Props) {
  return (
    <Svg
      width={width}
      height={height}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
      // Beside a long text a browser would make it narrower.
      style={[{ flexShrink: 0 }, style]}
    >
      {d && <Path d={d} />}
      {children}
    </Svg>
  );
}
