/*
 * Builds a dialog with a picture, an explanation and a single Ok answer. Hide is given both to the
 * window and to the answer and no choice is reported, so StoragePermission just waits until the
 * dialog no longer shows.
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
        Language.Id.PhotoCaption.Text(),
        Theme.Love,
        Hide,
        guest: null,
        new Vignette(ParkIllustrations.Selfie),
        new Label("Message", Language.Id.ExternalStorageWritePermissionRequestDes.Text(), FontSize.Label),
        Windows.OnlyAnswer("Ok", Language.Id.OkCheck.Text(), Theme.Pay, Hide));
}
