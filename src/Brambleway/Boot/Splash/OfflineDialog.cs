/*
 * Builds the dialog's elements, hands them to the NoInternetConnectionDialog that switches them,
 * and attaches the component that decides when it opens. Button and circle share one place, since
 * the dialog shows either one or the other.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>The tree of the dialog that says that there is no network.</summary>
public static class OfflineDialog
{
    /// <summary>Keeps its animal clear of the title.</summary>
    private const float Drop = 130;

    public static Element Build(Element posts)
    {
        var background = new Dimmer("Background");
        var circle = new Icon(Icons.Restore, 96) { Name = "Circle", Components = [new Spin(360)] };
        var button = new Button("TryAgain", Language.Id.TryAgain.Text(), Theme.Pay) { Width = 440, Height = 128, Components = [new AnswersEnter()] };
        // Body and dialog need each other: the callback below captures this variable while it is
        // still null and reads it only when it runs. The assignment must therefore come before the
        // tree is in use.
        NoInternetConnectionDialog dialog = null!;
        var body = Windows.Dialog(
            "Container",
            Language.Id.Offline.Text(),
            Theme.Go,
            () => dialog.Hide(),
            Breeds.Get("Brandy"),
            new Label("Message", Language.Id.CheckInternetConnection.Text(), FontSize.Label) { Height = 130 },
            new Layers("Answer") { Tall = false, Height = 128, Children = [button, circle] });
        dialog = new NoInternetConnectionDialog(background, body, button, circle, posts);
        button.Clicked = dialog.TryConnectAgin;
        return new Layers("NoInternetConnectionDialog")
        {
            Components = [dialog, new NoInternetConnectionDialogShower(dialog)],
            Children = [background, new Layers("Place") { AnchoredPosition = new(0, -Drop), Children = [body] }],
        };
    }
}
