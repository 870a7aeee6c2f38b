using Brambleway;
using Engine;
using Player;

namespace Tour;

/// <summary>The pieces of the interface, and the screens that are put together from them.</summary>
public sealed class StyleStops : Stops
{
    protected override void Visit()
    {
        ShowYard.Furnish(Play.Application);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 3);
        Play.Find("Screen").Active = false;
        Visit("kit", StyleKit.Page());

        var dialog = StyleScreens.Daily();
        var daily = Play.Show(new Dimmer(), dialog);
        dialog.Open();
        Play.Wait(seconds: 1);
        Photograph("dialog");
        Play.Stage.Close(daily.Scene!);

        Visit("hud", StyleScreens.Hud());
        Visit("levelup", StyleScreens.LevelUp());
    }

    private void Visit(string name, Element page)
    {
        var shown = Play.Show(page);
        Play.Wait(seconds: .5);
        Photograph(name);
        Play.Stage.Close(shown.Scene!);
    }
}
