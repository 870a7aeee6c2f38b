using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The counter of decor points, shown while the player arranges the park.</summary>
public sealed class DecorPointsView(Purse purse) : Component
{
    [Inject] private readonly DecorPoints.Persistence points = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;

    private Tween? rolling;

    public static Element Build()
    {
        var purse = new Purse("Container", Medals.Gold, 0) { Components = [new HoverName(Language.Id.PicnicDecorPoints.Text())] };
        return new Layers("MainDecorPointsView") { Components = [new DecorPointsView(purse)], Children = [purse] };
    }

    public Vector2 GetIconPosition() => purse.Goal;

    /// <summary>Stops a running count animation.</summary>
    public void Set(int value)
    {
        StopRolling();
        purse.Amount = value;
    }

    public Tween RollingTo(int value, float duration) => rolling = purse.CountTo(value, duration);

    public void StopRolling() => rolling?.Stop();

    protected override void Created()
    {
        Own(worldTransitSubject.Stream.Subscribe(_ => purse.Active = false));
        Own(editorTransitSubject.Stream.Subscribe(_ => purse.Active = true));
        purse.Active = false;
        Own(Stage.View.Resized.Subscribe(_ => Place()));
        Place();
    }

    protected override void FirstFrame() => Set(points.Value);

    private void Place() => purse.Pin = HudLayout.IsSpreadOut(Stage.View) ? BesideTray() : HudLayout.InRow(.5f);

    /// <summary>The tray has one button while the player arranges the park. In the middle, the counter would hide a part of the yard.</summary>
    private static Pin BesideTray()
    {
        var row = HudLayout.InRow(0);
        return row with { Dx = row.Dx + ButtonTray.WidthOf(1) + Gaps.M };
    }
}
