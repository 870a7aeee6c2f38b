/*
 * Builds one message with a single button. Both the button and the dialog's close action only call
 * Hide, which runs the inherited OnHide while the container is still active; nothing here requests
 * the permission.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Vesk.Android;

/// <summary>Says why photos need a permission, before the system asks for it.</summary>
public sealed class AndroidExternalStoragePermissionDialog : Dialog
{
    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        title: "",
        Theme.Go,
        Hide,
        Breeds.Get("Coonie"),
        new Icon(Icons.Camera, 200),
        new Label("Message", Language.Id.ExternalStorageWritePermissionRequestDes.Text(), FontSize.Label),
        new Button("Ok", Language.Id.OkCheck.Text(), Theme.Pay) { Height = 128, Clicked = Hide });
}
