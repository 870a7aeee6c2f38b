using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The window in which the player dresses the pets, one breed at a time.</summary>
public sealed class Closet : Window
{
    private const float NarrowestRoom = 2800;

    private readonly CostumeShelf shelf = new();

    private readonly Drawing bunting = new("ClosetBunting", DressingRoom.WideBunting)
    {
        Pin = new(.5f, 1, 0, 4 - Awning.UsualHeight),
        Height = 130,
        Wide = true,
        IsTouchable = false,
    };

    [Inject] private readonly OpenSubject openSubject = null!;
    [Inject] private readonly BreedRequests.ClosetSubject requestSubject = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;
    [Inject] private readonly Ads ads = null!;
    [Inject] private readonly PlatformScreens platformScreens = null!;

    private Room room = null!;

    /// <summary>Owned breeds first; each opening re-sorts the previous order.</summary>
    public IReadOnlyList<Key> BreedList { get; private set; } = [];

    public BreedNavigation Navigation { get; } = new();

    public void Open(Key? targetBreed = null)
    {
        Show();
        soundPlayer.PlayOneShotEffect(SoundId.Map);
        BreedList = [.. BreedList.OrderByDescending(pet.IsOwn)];
        openSubject.Publish(new(targetBreed));
    }

    public override void Close()
    {
        if (!IsShowing || RefusesInTutorial())
            return;
        Hide();
    }

    /// <summary>True, with a toast, while the tutorial waits for the tap on Goldie's costume.</summary>
    public bool RefusesInTutorial() => tutorialRules.Refuse(TutorialRules.Deed.LeaveGoldiesCostume);

    protected override Element Build()
    {
        var title = new Ribbon(Language.Id.Closet.Text(), Tone.Lilac, FontSize.Label) { Pin = Pin.Left, MostWidth = 380 };
        var coins = new StatusBarView(PaymentMethod.Coin).Build("ClosetCoinStatusBarView");
        var clovers = new StatusBarView(PaymentMethod.Clover).Build("ClosetCloverStatusBarView");
        var screen = Windows.Screen("Container", Tone.Lilac, Close, [title, coins, clovers]);
        room = new() { Children = [shelf.Build(), Navigation.Build()] };
        screen.Add(room);
        screen.Add(bunting);
        room.SiblingIndex = 0;
        bunting.SiblingIndex = 1;
        return screen;
    }

    protected override void Created()
    {
        BreedList = breedDic.KeysToList();
        base.Created();
        FitToWindow(Arrange);
        OnShowComplete += ShowBanner;
        OnHide += HideBanner;
        Own(requestSubject.Stream.Subscribe(breed => Open(breed)));
    }

    /// <summary>In landscape the room always has the same height, and is drawn as large as the window.</summary>
    private void Arrange()
    {
        var isWide = Stage.View.IsLandscape;
        var screen = Container.Size;
        var scale = isWide ? MathF.Min(screen.X / NarrowestRoom, screen.Y / DressingRoom.RoomHeight) : 1;
        var beyond = (screen / scale - screen) / 2;
        room.Scale = new(scale);
        room.Inset = new(-beyond.X, -beyond.Y);
        room.Show(isWide);
        bunting.Active = isWide;
        shelf.Arrange(isWide);
        platformScreens.BannerFrame = isWide ? (PictureIn(scale), scale) : null;
        Navigation.Arrange(isWide ? DressingRoomPlan.Wide(screen.X / scale) : DressingRoomPlan.Tall);
    }

    /// <summary>The picture over the wardrobe.</summary>
    private static Pin PictureIn(float scale) =>
        new(1, 0, scale * (DressingRoom.PictureWidth - DressingRoom.WideWardrobeWidth) / 2, scale * DressingRoom.PictureFoot);

    private void ShowBanner()
    {
        if (!IsShowing)
            return;
        ads.ShowBanner();
        Logger.Debug("Show Banner", nameof(Closet));
    }

    private void HideBanner()
    {
        ads.HideBanner();
        Logger.Debug("Hide Banner", nameof(Closet));
    }

    /// <summary>The closet begins to slide in, with its breeds sorted.</summary>
    public sealed class OpenSubject : Subject<OpenSubject.Event>
    {
        public readonly record struct Event(Key? TargetBreed);
    }

    private sealed class Room : Drawing
    {
        private bool isWide;
        private bool isWinter;

        public Room()
            : base(nameof(DressingRoom), static (pen, box) => DressingRoom.Draw(pen, box, isWinter: false))
        {
            IsScenery = true;
            Components = [new SeasonalView(isWinterOutside => Show(isWide, isWinterOutside))];
        }

        public void Show(bool isWideWindow) => Show(isWideWindow, isWinter);

        private void Show(bool isWideWindow, bool isWinterOutside)
        {
            isWide = isWideWindow;
            isWinter = isWinterOutside;
            if (isWide)
                Change($"WideDressingRoom {isWinter}", (pen, box) => Cut(pen, box, () => DressingRoom.DrawWide(pen, box, isWinterOutside)));
            else
                Change($"{nameof(DressingRoom)} {isWinter}", (pen, box) => Cut(pen, box, () => DressingRoom.Draw(pen, box, isWinterOutside)));
        }

        /// <summary>Where the window is wider than the room, the room ends at the frame around it, as every page does.</summary>
        private static void Cut(Pen pen, SKRect box, Action draw)
        {
            using var page = Page.Outline(box);
            pen.Inside(page, draw);
        }
    }
}
