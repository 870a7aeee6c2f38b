using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Says why the thing in the hand cannot stand where it is, or how to lay a row of such things.</summary>
public sealed class EditorHint(Icon sign, Label words) : HudPiece
{
    private const float AboveMenu = 256;

    /// <summary>For the longest hint in two lines.</summary>
    private const float MostWidth = 940;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;
    [Inject] private readonly TilePlaceHelper tilePlaceHelper = null!;
    [Inject] private readonly FencePlaceHelper fencePlaceHelper = null!;

    private bool isOutdated;
    private bool isNeeded;

    /// <summary>Null while it is hidden.</summary>
    public string? Text => IsShowing ? words.Text : null;

    protected override TutorialManager.Tutorial FirstStep => TutorialManager.Tutorial.ClickGreenMat;

    protected override bool StaysInEditor => true;

    public static Element Build()
    {
        var sign = new Icon(Icons.Tile, 72);
        var words = new Label("Words", size: FontSize.Small + 2);
        return new Layers(nameof(EditorHint))
        {
            Width = MostWidth,
            Height = 100,
            Components = [new EditorHint(sign, words)],
            Children =
            [
                new Card
                {
                    Pin = new(.5f, .5f),
                    Children = [new Row("Line") { Gap = Gaps.S, Pad = new(Gaps.S, 0, Gaps.M, 0), Children = [sign, words] }],
                },
            ],
        };
    }

    protected override bool BelongsIn(HudState hud) => isNeeded && hud.IsInEditor && base.BelongsIn(hud);

    protected override void Created()
    {
        base.Created();
        Own(selectionChanges.Stream.Subscribe(_ => isOutdated = true));
        FitToWindow(Place);
    }

    /// <summary>Once a frame at most: "Select all" selects a whole floor one by one.</summary>
    protected override void Updated(float seconds)
    {
        if (isOutdated)
            Choose(selectSubject.Editables());
        isOutdated = false;
        base.Updated(seconds);
    }

    /// <summary>In a wide window, the guests in front of the yard stay in sight.</summary>
    private void Place() => Element.Pin = HudLayout.IsSpreadOut(Stage.View) ? new(.5f, 1, 0, -Gaps.M) : new(.5f, 0, 0, AboveMenu);

    private void Choose(Editable[] selected)
    {
        isNeeded = true;
        if (selected.Length > 0 && !Array.Exists(selected, static thing => thing.HasRoom()))
            Explain(selected[0]);
        else if (selected.Length > 1)
            Say(SignOfRow(selected[0]), Language.Id.ClickLeavesOut);
        else
            Advise(selected);
    }

    private void Explain(Editable blocked)
    {
        Action<Pen> kind = blocked switch
        {
            FenceGameObject => Icons.Fence,
            TileGameObject => Icons.Tile,
            IceCreamStand => Icons.IceCream,
            _ => Icons.Chair,
        };
        Say(kind, blocked.IsOnOwnGround() ? Language.Id.SomethingInTheWay : Language.Id.PlotIsNotYours);
    }

    /// <summary>Says how to lay a row until the player has laid one.</summary>
    private void Advise(Editable[] selected)
    {
        PlaceHelper helper = selected is [FenceGameObject] ? fencePlaceHelper : tilePlaceHelper;
        isNeeded = !helper.KnowsRows.Value && (helper.ShowsGhosts || selected is [TileGameObject { IsInHand: true }]);
        if (isNeeded)
            Say(SignOfRow(selected[0]), helper.ShowsGhosts ? Language.Id.GhostsLayRows : Language.Id.DragLaysRows);
    }

    private static Action<Pen> SignOfRow(Editable thing) => thing is FenceGameObject ? Icons.Fence : Icons.Tile;

    private void Say(Action<Pen> about, Language.Id text)
    {
        sign.Sign = about;
        words.Text = text.Text();
    }
}
