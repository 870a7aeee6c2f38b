using Brambleway;
using Player;
using Vesk.Localize;
using Vesk.UI;

namespace Tour;

/// <summary>The park and what lies over it in a tall window, a wide one and a small one, each after a change of its size.</summary>
public sealed class ShapeStops : Stops
{
    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.Get<Cafe.NamePersistence>().Value = "Sundae Paws";
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 12);
        foreach (var (name, width, height) in new[] { ("tall", 590, 1280), ("wide", 1280, 720), ("small", 405, 720) })
        {
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: .5);
            Play.Tap("DropDownMenu/Button");
            Play.Wait(seconds: 1);
            Photograph($"{name}-menu");
            Play.Tap("DropDownMenu/SettingsButton");
            Play.Wait(seconds: 1);
            Photograph($"{name}-settings");
            Play.Stage.Input.PressBack();
            Play.Wait(seconds: 1);
            var speech = Play.Get<NPCMessageBox>();
            speech.SetNPC(PartTimers.Clumsy(height: 420), Language.Id.PartTimerName.Text()).SetMessage(Language.Id.OurPicnicArea.Text()).Show();
            Play.Wait(seconds: 4);
            Photograph($"{name}-speech");
            speech.Hide();
            Play.Wait(seconds: 2);
            Play.Get<Toaster>().ToastNotEnoughCoin();
            Play.Wait(seconds: 1);
            Photograph($"{name}-toast");
            Play.Wait(seconds: 1);
        }
    }
}
