using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The book with a profile of every breed, and with the pets to invite or send home.</summary>
public sealed class Album(NotificationDot buttonDot) : Window
{
    /// <summary>The distance from the window's upper edge to the book in landscape.</summary>
    private const float BookTop = 150;

    [Inject] private readonly OpenSubject openSubject = null!;
    [Inject] private readonly CloseSubject closeSubject = null!;
    [Inject] private readonly BreedRequests.ProfileSubject requestSubject = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly Drawing bed = new(nameof(Quilt), Quilt.Draw);

    private Layers screen = null!;
    private Tabs titles = null!;
    private Drawing book = null!;
    private Layers[] pages = [];

    public enum Tab
    {
        Profile,
        Invitation,
    }

    public AlbumProfile Profile { get; } = new(buttonDot);

    /// <summary>Null before the first opening; kept while the album is closed.</summary>
    public Tab? CurrentTab { get; private set; }

    public void Open(Tab tab = Tab.Profile, Key? target = null, bool playFocusAnim = false)
    {
        Show();
        soundPlayer.PlayOneShotEffect(SoundId.Map);
        Switch(tab);
        if (tab == Tab.Profile && target is { } breed)
            Profile.ScrollSnapTo(breed, playFocusAnim);
        openSubject.Publish(new(tab, target, playFocusAnim));
    }

    public override void Close()
    {
        if (!IsShowing)
            return;
        Hide();
        closeSubject.Publish(new());
    }

    protected override Element Build()
    {
        pages = [Profile.Build(), new AlbumInvitation().Build()];
        pages[(int)Tab.Invitation].Active = false;
        titles = new("Tabs", (Language.Id.Profile.Text(), Icons.Paw), (Language.Id.Invitation.Text(), Icons.Home))
        {
            Requested = index => Switch((Tab)index),
        };
        foreach (var tab in Enum.GetValues<Tab>())
            titles.Children[(int)tab].Name = $"{tab}Title";
        book = new(nameof(AlbumBook), AlbumBook.Draw) { Children = pages };
        Element[] purses =
        [
            new StatusBarView(PaymentMethod.Coin).Build("AlbumCoinStatusBarView"),
            new StatusBarView(PaymentMethod.Clover).Build("AlbumCloverStatusBarView"),
        ];
        screen = Windows.Screen("Container", Tone.Sun, Close, purses, titles, new Layers("Book") { Grow = 1, Children = [book] });
        screen.Add(bed);
        bed.SiblingIndex = 0;
        return screen;
    }

    protected override void Created()
    {
        base.Created();
        FitToWindow(Fit);
        Own(requestSubject.Stream.Subscribe(request => Open(Tab.Profile, request.Breed, request.Focus)));
    }

    /// <summary>
    /// In landscape the book lies on a bed, between the purses and the lower edge of the window, and the tabs stick out of it at the top.
    /// </summary>
    private void Fit()
    {
        var isWide = Stage.View.IsLandscape;
        screen.Children.OfType<Awning>().Single().Active = !isWide;
        bed.Active = titles.Floats = isWide;
        book.Inset = isWide ? new(Gaps.M, Gaps.M, Gaps.M, BookTop - Windows.HeaderHeight) : new(6, Gaps.S, 6, 3);
        titles.Inset = 0;
        titles.Pad = new(isWide ? 0 : 120, 0);
        titles.Height = 136;
        if (!isWide)
            return;
        titles.Pin = new(1, 1, -200, 136 - BookTop);
        titles.Width = 900;
    }

    private void Switch(Tab next)
    {
        foreach (var (index, page) in pages.Index())
            page.Active = index == (int)next;
        pages[(int)next].Get<AlbumGrid>().GoToStart();
        if (CurrentTab == next)
            return;
        CurrentTab = next;
        titles.Chosen = (int)next;
    }

    /// <summary>The album begins to slide in.</summary>
    public sealed class OpenSubject : Subject<OpenSubject.Event>
    {
        public readonly record struct Event(Tab Tab, Key? Target, bool PlayFocusAnim);
    }

    /// <summary>The album begins to slide out.</summary>
    public sealed class CloseSubject : Subject<CloseSubject.Event>
    {
        public readonly record struct Event;
    }
}
