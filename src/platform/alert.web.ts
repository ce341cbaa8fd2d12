import type { AlertButton } from "./alert";

const look = {
  dialog:
    "width:270px;padding:0;border:0;border-radius:14px;text-align:center;font:13px/1.3 system-ui",
  title: "margin:18px 16px 4px;font-size:17px;font-weight:600",
  message: "margin:0 16px 18px",
  button:
    "width:100%;padding:11px;border:0;border-top:1px solid #ddd;background:none;color:#007aff;font-size:17px",
};

function element(tag: string, style: string, text = "") {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/** React Native's `Alert` shows nothing in a browser, so this draws the dialog. */
export function alert(title: string, message: string, buttons: AlertButton[] = [{ text: "OK" }]) {
  const dialog = element("dialog", look.dialog) as HTMLDialogElement;
  dialog.append(element("h2", look.title, title), element("p", look.message, message));
  for (const { text, onPress } of buttons) {
    const button = element("button", look.button, text);
    button.onclick = () => {
      dialog.remove();
      onPress?.();
    };
    dialog.append(button);
  }
  // One of the buttons has to be pressed, as on a phone.
  dialog.setAttribute("closedby", "none");
  document.body.append(dialog);
  dialog.showModal();
}
