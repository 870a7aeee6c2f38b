using Art;
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The book with a profile of every breed, and with the pets to invite or send home.</summary>
public sealed class Album(NotificationDot buttonDot) : Window, IOpenable
{
    [Inject] private readonly OpenSubject openSubject = null!;
    [Inject] private readonly CloseSubject closeSubject = null!;
    [Inject] private readonly BreedRequests.ProfileSubject requestSubject = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private Tabs titles = null!;
    private Column[] pages = [];

    public enum Tab
    {
        Profile,
        Invitation,
    }

    public AlbumProfile Profile { get; } = new(buttonDot);

    /// <summary>Null before the first opening; kept while the album is closed.</summary>
    public Tab? CurrentTab { get; private set; }

    public void Open() => Open(Tab.Profile);

    public void Open(Tab tab, Key? target = null, bool playFocusAnim = false)
    {
        Show();
        soundPlayer.PlayOneShotEffect(SoundId.Map);
        Switch(tab);
        if (tab == Tab.Profile && target is { } breed)
            Profile.ScrollSnapTo(breed, playFocusAnim);
        openSubject.Publish(new(tab, target, playFocusAnim));
    }

    public void Close()
    {
        if (!IsShowing)
            return;
        Hide();
        closeSubject.Publish(new());
    }

    protected override Element Build()
    {
        pages = [BuildPage(nameof(AlbumProfile), Profile.Build()), BuildPage(nameof(AlbumInvitation), new AlbumInvitation().Build())];
        pages[(int)Tab.Invitation].Active = false;
        titles = new("Tabs", (Language.Id.Profile.Text(), Icons.Paw), (Language.Id.Invitation.Text(), Icons.Home))
        {
            Requested = index => Switch((Tab)index),
            Pad = new(120, 0),
        };
        foreach (var tab in Enum.GetValues<Tab>())
            titles.Children[(int)tab].Name = $"{tab}Title";
        var book = new Layers("Book")
        {
            Grow = 1,
            Children = [new Drawing(nameof(AlbumBook), AlbumBook.Draw) { Inset = new(6, Gaps.S, 6, 3), Children = pages }],
        };
        Element[] purses = [StatusBars.Coin("AlbumCoinStatusBarView"), StatusBars.Clover("AlbumCloverStatusBarView")];
        return Windows.Screen("Container", Tone.Sun, Close, purses, titles, book);
    }

    protected override void Created()
    {
        base.Created();
        Own(requestSubject.Stream.Subscribe(request => Open(Tab.Profile, request.Breed, request.Focus)));
    }

    private static Column BuildPage(string name, Element content) =>
        new($"{name}Page") { Scrolls = true, Inset = new(30, 46, 30, 32), Pad = new(Gaps.M - 4, Gaps.XL), Children = [content] };

    private void Switch(Tab next)
    {
        foreach (var (index, page) in pages.Index())
            page.Active = index == (int)next;
        pages[(int)next].Scroller!.GoTo(0, atOnce: true);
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
