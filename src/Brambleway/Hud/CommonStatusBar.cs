using Engine;
using Vesk.Engage;
using Vesk.UI;

namespace Brambleway;

/// <summary>The bar with level and balances along the upper edge. It is hidden only for photos.</summary>
public sealed class CommonStatusBar(Element contents) : Component, IShowable
{
    private const float HiddenY = 352;
    private const float MoveSeconds = .2f;

    [Inject] private readonly Window.CoverSubject coverSubject = null!;
    [Inject] private readonly ScreenCapture.ShowSubject photoShowSubject = null!;
    [Inject] private readonly ScreenCapture.HideSubject photoHideSubject = null!;

    private SceneObject hud = null!;

    public bool IsShowing { get; private set; }

    /// <summary>From the right edge of a wide window to the room on the left of the balances.</summary>
    public float BalancesWidth => Gaps.M + contents.Children.Skip(1).Sum(static part => ((Element)part).Width + Gaps.S);

    private Element Element => (Element)Object;

    public static Element Build(IEnumerable<Element> parts)
    {
        var contents = new Row("Contents")
        {
            Pin = new(.5f, 1, 0, -Gaps.M),
            Width = HudLayout.Width,
            Height = HudLayout.StatusHeight,
            Gap = Gaps.S,
            Align = 1,
            Children = [.. parts],
        };
        return new Layers("CommonStatusBar") { Components = [new CommonStatusBar(contents)], Children = [contents] };
    }

    public void Show()
    {
        IsShowing = true;
        Element.AnchoredYTo(0, MoveSeconds).InRealTime();
    }

    public void Hide()
    {
        IsShowing = false;
        Element.AnchoredYTo(HiddenY, MoveSeconds).InRealTime();
    }

    /// <summary>Shows the balances over a pop-up that pays into them; null puts them back behind all dialogs.</summary>
    public void LieOver(PopUp? popUp)
    {
        Object.MoveTo(popUp?.Object ?? hud);
        if (popUp == null)
            Object.SiblingIndex = 0;
    }

    protected override void Created()
    {
        hud = Object.Parent!;

        // Not drawn while a full-screen window covers it.
        Own(coverSubject.Stream.Subscribe(isCovered => contents.Opacity = isCovered ? 0 : 1));
        Own(photoShowSubject.Stream.Subscribe(_ => Hide()));
        Own(photoHideSubject.Stream.Subscribe(_ => Show()));
        FitToWindow(SpreadOut);
    }

    /// <summary>In a wide window, the level goes to the left corner and the balances to the right one.</summary>
    private void SpreadOut()
    {
        var way = (Element.Width - PlayScene.ScreenWidth) / 2;
        foreach (var (i, part) in contents.Children.Index())
            ((Element)part).AnchoredPosition = new(i == 0 ? -way : way, 0);
    }

    protected override void FirstFrame() => Show();
}
