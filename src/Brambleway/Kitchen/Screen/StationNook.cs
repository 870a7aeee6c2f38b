using Art;
using Engine;
using Vesk.UI;
using static Brambleway.KitchenLayout;

namespace Brambleway;

/// <summary>Shows something beside a station, in windows in which the stations stand far enough apart.</summary>
public sealed class StationNook(int side, float width) : Component
{
    /// <summary>From the middle of a station to the end of what belongs to it.</summary>
    private const float Reach = 6.4f;

    private const float HalfWidth = 1.15f;
    private const float StandingWidth = 1.4f;
    private const float HangingWidth = 2.3f;
    private const float CounterY = -4.4f;

    [Inject] private readonly FullScreenXScrollView scrollView = null!;

    /// <summary>What stands on the left of a station, and what hangs on its right. The cactus stands on the left of the order pad.</summary>
    public static IEnumerable<SceneObject> Build(KitchenSprites sprites, Station station) => station switch
    {
        Station.OrderPlace =>
            [Hanging(sprites, "Clock", KitchenNooks.Clock, 6.2f, side: -1), Hanging(sprites, "Calendar", KitchenNooks.Calendar, 5)],
        Station.ConeStand =>
            [Standing(sprites, "Basil", KitchenNooks.Basil), Hanging(sprites, "Utensils", KitchenNooks.Utensils, 4.6f)],
        Station.IceCreamMachine =>
            [Standing(sprites, "Teapot", KitchenNooks.Teapot), Hanging(sprites, "Slate", KitchenNooks.Slate, 6.4f)],
        Station.ToppingDrawers =>
            [Standing(sprites, "CakeStand", KitchenNooks.CakeStand), Hanging(sprites, "Prize", KitchenNooks.Prize, 4)],
        _ => [Standing(sprites, "Books", KitchenNooks.Books), Hanging(sprites, "HangingPlant", KitchenNooks.HangingPlant, 8)],
    };

    protected override void Created()
    {
        Fit();
        Own(scrollView.Fitted.Subscribe(_ => Fit()));
    }

    private static SceneObject Standing(KitchenSprites sprites, string name, Figure figure) => new("Nook")
    {
        Position = new(0, CounterY),
        Components = [new StationNook(-1, StandingWidth)],
        Children =
        [
            sprites.Show("PropShadow", KitchenRoom.Shadow(60), CounterOrder + 1, isOutlined: false),
            sprites.Show(name, figure, CounterOrder + 300),
        ],
    };

    private static SceneObject Hanging(KitchenSprites sprites, string name, Figure figure, float y, int side = 1) => new("Nook")
    {
        Position = new(0, y),
        Components = [new StationNook(side, HangingWidth)],
        Children = [sprites.Show(name, figure, WallOrder + 300)],
    };

    private void Fit()
    {
        var room = scrollView.Spacing / 2 - Reach;
        Object.Position = Object.Position with { X = side * MathF.Min(Reach + room / 2, scrollView.Spacing / 2 - HalfWidth) };
        foreach (var part in Object.Children)
            part.Active = room >= width;
    }
}
