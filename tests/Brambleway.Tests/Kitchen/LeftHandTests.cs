/*
 * Turns on left-handed mode through the settings dialog, as a player would, and then serves a
 * whole order in that mode. The same run is made in a portrait window and two landscape ones.
 * Horizontal pixel positions are compared first, and the order is played to its rating afterwards,
 * so the mirrored kitchen must work as well as look right.
 */
using Player;
using Vesk.Persistence;
using Vesk.UX;
using Cone = Brambleway.ConeScriptableDictionary.Key;

namespace Brambleway.Tests;

public sealed class LeftHandTests : IDisposable
{
    private const string Switch = "SettingsDialog/Container/Panel/Entries/LeftHanded/Row/LeftHandSwitch";

    private readonly ScenePlayer play = new();

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1600, 900)]
    [InlineData(1000, 650)]
    public void The_setting_mirrors_the_tools_in_every_window(int width, int height)
    {
        play.Stage.View.Resize(width, height);
        play.Begin(GameState.OwnsEverything);
        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        play.Tap(Switch);
        play.Stage.Input.PressBack();
        Assert.Equal((int)UserHandedUX.Mode.LeftHand, play.Get<Preferences>().Get("UserHandedUX", 0));

        var cook = new Cook(play);
        cook.Welcome(play.Get<PetAttacher>().Attached[0], Recipes.DogStatue[0]);
        cook.TakeCone(Cone.Cup);
        var (hand, cup, can) = (PixelX("PlayerHand"), cook.ConePixel.X, PixelX("TrashCan"));
        // Going from left to right the order must be hand, cup, trash can, and the can must still
        // lie inside the window.
        Assert.True(hand < cup && cup < can && can < width, $"{hand} {cup} {can}");

        cook.ThrowAway();
        Assert.Null(cook.Maker.MakingCone);
        cook.MakeOrder();
        cook.HandOver();
        Assert.Equal(5, play.Get<Evaluator>().PureRate);
    }

    public void Dispose() => play.Dispose();

    private float PixelX(string name) => play.PixelOf(play.Find(name).Get<Engine.HitArea>()).X;
}
