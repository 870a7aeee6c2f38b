using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;
using static Brambleway.Spread.Side;

namespace Brambleway;

/// <summary>The window in which fur balls become yarn and yarn becomes costumes. Game time runs on while it is open.</summary>
public sealed class CostumeShop : Window
{
    public const string IsMakeYarnCompleteKey = "IsMakeYarnComplete";

    /// <summary>The list begins this far above its usual place, so that it scrolls out of sight behind the awning.</summary>
    private const float UnderAwning = 96;

    [Inject] private readonly OpenSubject openSubject = null!;
    [Inject] private readonly CloseSubject closeSubject = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Costume.Persistence ownedCostumes = null!;
    [Inject("CostumeShopButtonDot")] private readonly BramblewayNotificationDot dot = null!;

    private ScrollList list = null!;
    private Spread costumes = null!;
    private ShopSection yarn = null!;

    public CostumeShopMakeYarn MakeYarn { get; } = new();

    /// <summary>A making ended while the window was closed; its result is drawn at the next opening.</summary>
    public bool IsMakeYarnComplete
    {
        get => preferences.Get(IsMakeYarnCompleteKey, false);
        private set
        {
            preferences.Set(IsMakeYarnCompleteKey, value);
            ShowDot();
        }
    }

    protected override bool StopsTime => false;

    public void Open()
    {
        Show();
        soundPlayer.PlayOneShotEffect(SoundId.ShopOpen);
        list.Scroller!.GoTo(0, atOnce: true);
        FitCostumes();
        openSubject.Publish(new());
    }

    public override void Close()
    {
        if (!IsShowing || tutorialRules.Refuse(TutorialRules.Deed.CloseCostumeShop))
            return;
        Hide();
        closeSubject.Publish(new());
    }

    public void ScrollToTop(Element section)
    {
        var top = list.FromWorld(new(0, section.WorldArea.Top)).Y;
        list.Scroller!.GoTo(list.Scroller.Offset + list.Area.Top - top - UnderAwning + Gaps.S, atOnce: true);
    }

    protected override Element Build()
    {
        Purse[] purses =
        [
            new StatusBarView(PaymentMethod.FurBall).Build("CostumeShopFurBalls"),
            new StatusBarView(PaymentMethod.BronzeYarn).Build("CostumeShopBronzeYarn"),
            new StatusBarView(PaymentMethod.SilverYarn).Build("CostumeShopSilverYarn"),
            new StatusBarView(PaymentMethod.GoldYarn).Build("CostumeShopGoldYarn"),
        ];
        costumes = new((Left, new CostumeShopSpecialDeal().Build()), (Right, new RandomCostume().Build()), (Right, BuildBoxAndExchange()));
        yarn = ShopCurrencyPack.Section(Language.Id.Yarn, IAP.Id.BronzeYarn10);
        list = new("CostumeShopMainTab")
        {
            Gap = Gaps.XL,
            Pad = new(Gaps.L, Gaps.L, Gaps.L, Gaps.M + UnderAwning),
            Ground = Tone.Lilac.Mix(Theme.Paper, .6f),
            HiddenTop = UnderAwning,
            Children =
            [
                new StickySide("Workshop", MakeYarn.Build(), new Column("Offers") { Gap = Gaps.XL, Children = [costumes, yarn] })
                {
                    Gap = Gaps.XL,
                    SideWidth = (.34f, SpinningRoom.Width, 1500),
                    FillsHeight = true,
                },
            ],
        };
        var screen = Windows.Screen("Container", Tone.Lilac, Close, purses, list);
        ((Column)list.Parent!).Pad = new(0, 0, 0, Windows.HeaderHeight - UnderAwning);
        return screen;
    }

    protected override void Created()
    {
        base.Created();
        ShowDot();
        OnShowComplete += ShowWaitingResult;
        Own(Stage.View.Resized.Subscribe(_ => FitCostumes()));
        Own(MakeYarn.Timer.OnComplete.Subscribe(_ => OnMakeButtonTimerComplete()));
        Own(ownedCostumes.OwnAsObservable.Subscribe(_ => RedrawRows()));
    }

    private static ShopSection BuildBoxAndExchange() => new("Exchange", Language.Id.YarnCorner.Text(), Theme.Love, ShopSection.Grid(
        3,
        new SlotBoxCard<CostumeShopRandomBox>("costumeRandomBox").Build(Theme.Sunny.Light(.3f)),
        CostumeShopYarnExchange.Silver().Card,
        CostumeShopYarnExchange.Gold().Card));

    /// <summary>
    /// In landscape, the costumes fill the first page if less than half of the yarn's cards would show below them: their upper rims look
    /// like empty boxes. The tutorial needs the room below the costumes for what it says about them.
    /// </summary>
    private void FitCostumes()
    {
        costumes.Inset = 0;
        if (!Stage.View.IsLandscape || !tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Furball))
            return;
        var shown = list.FromWorld(new(0, yarn.WorldArea.Top)).Y - list.Scroller!.Offset - list.Area.Bottom;
        if (shown > 0 && shown < yarn.Height - ((Element)yarn.Children[^1]).Height / 2)
            costumes.Height += shown + Gaps.S;
    }

    /// <summary>The costume box may hold a costume that is also on sale, which must not be sold again once it is won.</summary>
    private void RedrawRows()
    {
        foreach (var row in list.GetBelow<ShopRow>().ToArray())
            row.UpdateView();
    }

    private void OnMakeButtonTimerComplete()
    {
        IsMakeYarnComplete = true;
        ShowWaitingResult();
    }

    private void ShowWaitingResult()
    {
        if (!IsShowing || !IsMakeYarnComplete)
            return;
        IsMakeYarnComplete = false;
        MakeYarn.DrawAndShowYarnResult();
    }

    private void ShowDot()
    {
        if (IsMakeYarnComplete)
            dot.Show();
        else
            dot.Hide();
    }

    /// <summary>The costume shop begins to slide in.</summary>
    public sealed class OpenSubject : Subject<OpenSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The costume shop begins to slide out.</summary>
    public sealed class CloseSubject : Subject<CloseSubject.Event>
    {
        public readonly record struct Event;
    }
}
