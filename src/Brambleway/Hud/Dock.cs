using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>The plate along the lower edge that carries the main buttons. It is as wide as those that are showing.</summary>
public sealed class Dock : Component
{
    public const float SlotWidth = 200;
    public const float Height = 168;

    /// <summary>The lower edge of the plate, and of the buttons on it.</summary>
    public const float SeatY = Gaps.M;
    public const float SunkenY = -300;

    /// <summary>The lower edge of buttons that stand beside the tabs of the editor's inventory.</summary>
    public const float InventoryY = 372;

    /// <summary>How far the plate reaches below the buttons.</summary>
    private const float Below = 100;

    private const int MenuSlot = -2;

    private readonly List<DockPiece> pieces = [];

    [Inject] private readonly ContextMenus.ContextMenuChangeSubject menuChangeSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject("DefaultContextMenu")] private readonly ContextMenu defaultMenu = null!;

    /// <summary>The plate begins to rise or to sink.</summary>
    public event Action? Moved;

    public bool IsUp { get; private set; }

    /// <summary>The tutorial begins with a single button, which needs no plate: it would look cut off.</summary>
    public bool HasOneButton { get; private set; }

    /// <summary>The context menu that has taken the lower edge, if any.</summary>
    public ContextMenu? Menu { get; private set; }

    private Element Plate => (Element)Object;

    public static Element Build() => new Layers(nameof(Dock))
    {
        Pin = new(.5f, 0, 0, SunkenY),
        Width = SlotWidth,
        Height = Height,
        Components = [new Dock()],
        Children = [BuildPlate(), SnowCap.Build(), LockedMenu()],
    };

    /// <summary>The background of all HUD parts.</summary>
    public static void PaintPlate(Pen pen, SKRect box) => pen.Slab(box, 56, Theme.Page, 8, 4, .25f);

    /// <summary>Whether the tutorial points at one of the main buttons in this step.</summary>
    public static bool HasTargetOf(Step step) => step
        is Step.ClickShopButton or Step.ClickShopButtonForInstall or Step.ClickShopButtonForChristmas
        or Step.ClickShopButtonForBestFriendCoupon or Step.ClickEditButton or Step.ClickMapButton
        or Step.ClickCostumeShopButton or Step.ClickDropDownButton or Step.ClickClosetButton;

    public void Add(DockPiece piece) => pieces.Add(piece);

    public void FitPlate()
    {
        var slots = pieces.Where(static piece => piece.Stays).Select(static piece => piece.Slot).ToArray();
        IsUp = Menu == null && slots.Length > 0;
        HasOneButton = IsUp && slots.Length == 1;
        var hasPlate = IsUp && !HasOneButton;
        if (hasPlate)
        {
            var (first, last) = (slots.Min(), slots.Max());
            var lacksMenu = tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome) && first == MenuSlot + 1;
            Plate.Find(nameof(LockedMenu)).Active = lacksMenu;
            first = lacksMenu ? MenuSlot : first;
            Plate.Width = (last - first + 1) * SlotWidth + Gaps.L;
            Plate.AnchoredPosition = Plate.AnchoredPosition with { X = (last + first) * SlotWidth / 2 };
        }
        Plate.AnchoredYTo(hasPlate ? SeatY : SunkenY, HudPiece.MoveSeconds).InRealTime();
        Moved?.Invoke();
    }

    /// <summary>To be called when the open menu has changed its width.</summary>
    public void Rearrange() => pieces.ForEach(static piece => piece.Rearrange());

    protected override void Created()
    {
        Own(menuChangeSubject.Stream.Subscribe(OnMenuChange));
        Own(tutorialChangeSubject.Stream.Where(HasTargetOf).Subscribe(_ => CloseMenu()));
    }

    /// <summary>It reaches past the lower edge of the screen, or things of the park would look out below it.</summary>
    private static Drawing BuildPlate() => new("DockPlate", PaintPlate) { Inset = new(0, -Below, 0, 0), Components = [new HitArea()] };

    /// <summary>Holds the place of the menu button, which comes after the first tutorial.</summary>
    private static Layers LockedMenu() => new(nameof(LockedMenu))
    {
        Pin = new(0, 0, Gaps.L / 2),
        Width = SlotWidth,
        Height = Height,
        Active = false,
        Children =
        [
            new Icon(Icons.More, 104) { Pin = new(.5f, .5f, 0, 22), Opacity = .5f },
            new Icon(Icons.Lock, 54) { Pin = new(.5f, .5f, 34, 0) },
            new Label("Caption", Language.Id.Menu.Text(), FontSize.Small) { Pin = new(.5f, 0, 0, 18), Width = 176, Height = 38, Color = Theme.Hint },
        ],
    };

    private void OnMenuChange(ContextMenu? menu)
    {
        Menu = menu == defaultMenu ? null : menu;
        Rearrange();
    }

    private void CloseMenu()
    {
        if (Menu != null && subScene.Current == SubScene.Scene.World)
            touchController.DeselectAll();
    }
}
