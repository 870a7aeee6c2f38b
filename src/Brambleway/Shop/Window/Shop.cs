using Art;
using Engine;
using Vesk.Animation;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>The window with six tabs in which the player spends. Game time runs on while it is open.</summary>
public sealed class Shop(IReadOnlyList<ShopTab> tabs) : Window
{
    [Inject] private readonly OpenSubject openSubject = null!;
    [Inject] private readonly CloseSubject closeSubject = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;

    private readonly ShopPurses purses = new();

    /// <summary>
    /// In landscape it is in the header, beside the cross, where no dialog covers only a part of it. An upright window has it over the
    /// goods.
    /// </summary>
    private readonly Layers newGoods = new("NewGoods")
    {
        Floats = true,
        Children =
        [
            new FactTag("TimeLeft", TimeLeft.UntilMidnight())
            {
                Pin = new(1, .5f, -Gaps.Touch - Gaps.L),
                Height = 72,
                Pad = new(Gaps.M, 3, Gaps.M, 0),
                Active = true,
                Components = [new ShownIn(landscape: true)],
            },
        ],
    };

    private Tabs titles = null!;

    public enum DeepLink
    {
        Skin,
        Flavor,
        Deco,
        BatteryCharge,
        Flyer,
        Furniture,
        Fence,
        Tile,
        Combo,
        ChristmasBox,
    }

    /// <summary>Null before the first opening; kept while the shop is closed.</summary>
    public ShopTab? CurrentTab { get; private set; }

    /// <summary>For the shop button: lit while a tab's dot is.</summary>
    public BramblewayNotificationDot Dot { get; } = new();

    protected override bool StopsTime => false;

    public ShopTab TabOf(SceneObject content) => tabs.FirstOrDefault(tab => tab.List == content) ?? TabOf(content.Parent!);

    public void Open(ShopTab.Id tab = ShopTab.Id.Today, DeepLink? target = null)
    {
        Show();
        soundPlayer.PlayOneShotEffect(SoundId.ShopOpen);
        Switch(tabs[(int)tab]);
        openSubject.Publish(new(tab, target));
        if (target != null)
            StartRoutine(PointAt(tabs[(int)tab], target.Value));
    }

    public override void Close()
    {
        if (!IsShowing || tutorialRules.Refuse(TutorialRules.Deed.CloseShop))
            return;
        Hide();
        closeSubject.Publish(new());
    }

    protected override Element Build()
    {
        titles = new("Tabs", [.. tabs.Select(tab => tab.Title)])
        {
            PaleIcons = .4f,
            Requested = index => OnTabTitleClick(tabs[index]),
        };
        foreach (var tab in tabs)
        {
            var title = titles.Children[(int)tab.Kind];
            title.Name = $"{tab.Kind}Title";
            title.Add(tab.Dot).Parent = Dot;
        }
        var sheet = new Sheet(titles) { Children = [.. tabs.Select(tab => tab.List), new ShopHelper()] };
        return Windows.Screen("Container", Tone.Coral, Close, [.. purses.All, newGoods], sheet);
    }

    /// <summary>All tabs start active, so that their rows are created with the scene.</summary>
    protected override void FirstFrame()
    {
        base.FirstFrame();
        foreach (var tab in tabs)
            tab.List.Active = tab == CurrentTab;
    }

    private void OnTabTitleClick(ShopTab tab)
    {
        if (tab.Kind != ShopTab.Id.Furniture && tutorialRules.Refuse(TutorialRules.Deed.LeaveFurnitureTab))
            return;
        if (tab.Kind != ShopTab.Id.Returns && tutorialRules.Refuse(TutorialRules.Deed.LeaveReturnsTab))
            return;
        Switch(tab);
    }

    private void Switch(ShopTab next)
    {
        var former = CurrentTab;
        CurrentTab = next;
        if (former != next)
            former?.List.Active = false;
        next.List.Active = true;
        next.ScrollViewResetToBeginning();
        if (former == next)
            return;
        titles.Chosen = (int)next.Kind;
        purses.ShowFor(next.Kind);
        newGoods.Active = next.Kind == ShopTab.Id.Today;
    }

    private IEnumerable<Wait> PointAt(ShopTab tab, DeepLink target)
    {
        yield return Wait.NextFrame;
        tab.PointAt(target, animPreset);
    }

    /// <summary>The shop begins to slide in.</summary>
    public sealed class OpenSubject : Subject<OpenSubject.Event>
    {
        public readonly record struct Event(ShopTab.Id Tab, DeepLink? Target);
    }

    /// <summary>The shop begins to slide out.</summary>
    public sealed class CloseSubject : Subject<CloseSubject.Event>
    {
        public readonly record struct Event;
    }
}
