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

    public bool IsShowing { get; private set; }

    /// <summary>How far the parts stand from their places in a window of a phone's shape.</summary>
    private float Spread => MathF.Max(0, Element.Size.X - PlayScene.ScreenWidth) / 2;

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
            Components = [new HitArea()],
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

    protected override void Created()
    {
        // Not drawn while a full-screen window covers it.
        Own(coverSubject.Stream.Subscribe(isCovered => contents.Opacity = isCovered ? 0 : 1));
        Own(photoShowSubject.Stream.Subscribe(_ => Hide()));
        Own(photoHideSubject.Stream.Subscribe(_ => Show()));
        Own(Stage.View.Resized.Subscribe(_ => PlaceParts()));
        PlaceParts();
    }

    /// <summary>The level goes to the left corner of the window, the balances to the right one.</summary>
    private void PlaceParts()
    {
        for (var i = 0; i < contents.Children.Count; i++)
            ((Element)contents.Children[i]).AnchoredPosition = new(i == 0 ? -Spread : Spread, 0);
        contents.Get<HitArea>().On = Spread == 0;
    }

    protected override void FirstFrame() => Show();
}
