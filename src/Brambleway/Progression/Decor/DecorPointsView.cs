using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The counter of decor points, shown while the player arranges the park.</summary>
public sealed class DecorPointsView(Purse purse) : Component
{
    private const float FadeSeconds = .1f;

    [Inject] private readonly DecorPoints.Persistence points = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly ButtonTray tray = null!;

    private Tween? rolling;
    private float trayWidth;

    public static Element Build()
    {
        var purse = new Purse("Container", Medals.Gold, 0) { Components = [new HoverName(Language.Id.PicnicDecorPoints.Text())] };
        return new Layers("MainDecorPointsView") { Components = [new DecorPointsView(purse), new HiddenBehindDialogs()], Children = [purse] };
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
        Own(editorTransitSubject.Stream.Subscribe(_ => Appear()));
        purse.Active = false;
        Place();
    }

    protected override void FirstFrame() => Set(points.Value);

    /// <summary>Once the tray has lost the buttons that leave for the editor, whose place it takes.</summary>
    private void Appear()
    {
        purse.Active = true;
        purse.Opacity = 0;
        purse.FadeTo(1, FadeSeconds).After(FadeSeconds).InRealTime();
    }

    /// <summary>The tray gets and loses buttons. When it loses all to a window that slides in, the counter stays.</summary>
    protected override void LateUpdated(float seconds)
    {
        if (tray.Width > 0 && tray.Width != trayWidth)
            Place();
    }

    /// <summary>Beside the tray: in the middle, the counter would hide a part of the yard.</summary>
    private void Place()
    {
        trayWidth = tray.Width;
        var row = HudLayout.InRow(0);
        row = row with { Dx = row.Dx + trayWidth + Gaps.M };
        if (purse is { IsActive: true, Opacity: > 0 })
            purse.AnchoredXTo(row.Dx, FadeSeconds).InRealTime();
        else
            purse.Pin = row;
    }
}
