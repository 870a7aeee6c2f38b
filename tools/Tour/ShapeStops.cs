/*
 * Photographs the menu, the settings, a speech and a toast over the park at three window sizes in
 * one game. Every round opens and closes the same things in the same order, so the next resize
 * meets a park with nothing left open.
 */
using Brambleway;
using Player;
using Vesk.Localize;
using Vesk.UI;

namespace Tour;

/// <summary>The park and what lies over it in a tall window, a wide one and a small one, each after a change of its size.</summary>
public sealed class ShapeStops : Stops
{
    /// <summary>
    /// The game starts at 720 x 1280, which is not among the sizes below, so even the first round
    /// follows a change.
    /// </summary>
    public override Shape[] Shapes => [Shape.Phone];

    protected override bool TurnsWindow => true;

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.Get<Cafe.NamePersistence>().Value = "Sundae Paws";
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 12);
        foreach (var (width, height) in new[] { (590, 1280), (1280, 720), (405, 720) })
        {
            // The prefix of the names follows the new size: 1280x720 gives
            // "wide-shape-menu-1280x720", the other two have no "wide-".
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
            Play.Tap("DropDownMenu/Button");
            Play.Wait(seconds: 1);
            Photograph($"menu-{width}x{height}");
            Play.Tap("DropDownMenu/SettingsButton");
            Play.Wait(seconds: 1);
            Photograph($"settings-{width}x{height}");
            Play.Stage.Input.PressBack();
            Play.Wait(seconds: 1);
            var speech = Play.Get<NPCMessageBox>();
            speech.SetNPC(PartTimers.Clumsy(height: 420), Language.Id.PartTimerName.Text()).SetMessage(Language.Id.OurPicnicArea.Text()).Show();
            Play.Wait(seconds: 4);
            Photograph($"speech-{width}x{height}");
            speech.Hide();
            Play.Wait(seconds: 2);
            Play.Get<Toaster>().ToastNotEnoughCoin();
            Play.Wait(seconds: 1);
            Photograph($"toast-{width}x{height}");
            Play.Wait(seconds: 1);
        }
    }
}
