/*
 * Build makes the element tree and hands the parts that change later to the menu component. A
 * selection in the world scene goes to OnSelect, which accepts an idle or waiting guest, stores it
 * in Guest, fits the buttons and the tag to it and makes this the current menu. The buttons' own
 * components read Guest when they are tapped, so it is the state they share, and a deselection
 * sets it back to null. Renames and language changes only refresh the tag.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The menu of the selected animal, with its name over the buttons.</summary>
public sealed class GuestContextMenu(Element tray, GuestTag tag, Row buttons, RoundButton costume) : ContextMenu
{
    private const float ButtonSize = 136;
    /// <summary>
    /// From the centre of one button to the centre of the next; less the button's size, it leaves a
    /// gap of 104.
    /// </summary>
    private const float ButtonPitch = 240;

    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    [Inject] private readonly Pet.RenameSubject renameSubject = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject languageChangeSubject = null!;

    /// <summary>Null while no animal is selected.</summary>
    public IGuest? Guest { get; private set; }

    private bool IsInWorld => subScene.Current == SubScene.Scene.World;

    public static Element Build()
    {
        var tray = Tray();
        var tag = new GuestTag { Pin = new(.5f, 1, 0, 124) };
        // Kept in a variable because the menu hides this button for wild animals.
        var costume = Button(Icons.Costume, Theme.Unique, Language.Id.Costume, new PetIdleChangeCostumeButton(), new IgnoredInTutorials());
        var buttons = new Row("Buttons")
        {
            Gap = ButtonPitch - ButtonSize,
            Inset = new(0, 26, 0, -26),
            Children =
            [
                Button(Icons.Album, Tone.Sand, Language.Id.Profile, new ProfileButton(), new IgnoredInTutorials()),
                costume,
                Flyer(),
                Order(),
            ],
        };
        return new Layers(nameof(GuestContextMenu))
        {
            AnchorMin = new(0, 0),
            AnchorMax = new(1, 0),
            SizeDelta = new(0, 156),
            Components = [new GuestContextMenu(tray, tag, buttons, costume)],
            Children = [new Layers("Container") { Children = [tray, tag, buttons] }],
        };
    }

    /// <summary>In tutorials, only wild animals order and read flyers.</summary>
    public bool MayBeServed() => Guest is Wildlife || !tutorialManager.IsInTutorialProgress();

    protected override void Created()
    {
        base.Created();
        // Selections made outside the world scene are ignored here, and so are deselections below.
        Own(selectSubject.Stream.Where(_ => IsInWorld).Subscribe(selected => OnSelect(selected.Obj)));
        Own(deselectSubject.Stream.Where(_ => IsInWorld).Subscribe(_ => Guest = null));
        // The event isn't compared with the guest: the tag is simply filled again, and UpdateTag
        // returns when nothing is selected.
        Own(renameSubject.Stream.Subscribe(_ => UpdateTag()));
        Own(languageChangeSubject.Stream.Subscribe(_ => UpdateTag()));
    }

    /// <summary>
    /// One pitch per button plus a margin: 960 + Gaps.XL for four buttons, 720 + Gaps.XL for three.
    /// </summary>
    private static float WidthFor(int buttons) => buttons * ButtonPitch + Gaps.XL;

    /// <summary>Sets the buttons apart from those of the HUD on either side, and keeps a near miss from closing the menu.</summary>
    private static Drawing Tray() => new("GuestTray", WidthFor(4), 356, Dock.PaintPlate)
    {
        Pin = new(.5f, .5f, 0, -24),
        Components = [new HitArea()],
    };

    private static RoundButton Flyer()
    {
        // Shared by two owners: FlyerButton writes the text and dims the label's parent, so the
        // label has to sit inside the count plate added below.
        var amount = new Label("AmountText", size: FontSize.Small - 2) { Wraps = false, Inset = new(4, 0) };
        var button = Button(Currency.Flyer, Tone.Sky, Language.Id.Flyer, new FlyerButton(amount));
        button.Add(new Drawing("FlyerCount", 92, 40, (pen, box) => pen.Slab(box, 20, Theme.Paper, lip: 0, line: 3.5f, shadow: .2f))
        {
            Pin = new(1, 1, 45, 0),
            Children = [amount],
        });
        return button;
    }

    private static RoundButton Order()
    {
        // Starts hidden and is passed to TakingOrderButton as well as added to the button, so both
        // hold the same icon.
        var clock = new Icon(Icons.Clock, 56) { Name = "NotYet", Pin = new(1, 1, 10, 4), Active = false };
        var button = Button(Icons.IceCream, Theme.Pay, Language.Id.TakeOrder, new TakingOrderButton(clock));
        button.Add(clock);
        return button;
    }

    /// <summary>
    /// The first action names the button, so the order of the arguments matters and at least one is
    /// required.
    /// </summary>
    private static RoundButton Button(Action<Pen> icon, SKColor color, Language.Id words, params Component[] actions) =>
        new(actions[0].GetType().Name, icon, color, ButtonSize) { Caption = words.Text(), IsOnPaper = true, Components = actions };

    private void OnSelect(SceneObject selected)
    {
        // A pet is looked for on the selected object first, then the animal of a wildlife zone;
        // the result is null if there is neither.
        var guest = selected.TryGet<PetGameObject>() ?? (IGuest?)selected.TryGet<WildlifeZone>()?.Wildlife;
        // Null matches neither pattern, so this also turns away objects that are no guests. Guest
        // and the current menu then stay as they were.
        if (guest is not ({ IsIdle: true } or { IsWaitingToOrder: true }))
            return;
        // Set before UpdateTag, which reads it and would otherwise return early or show the
        // previous animal.
        Guest = guest;
        ShowButtonsFor(guest);
        UpdateTag();
        contextMenus.CurrentMenu = this;
    }

    /// <summary>Only pets wear costumes.</summary>
    private void ShowButtonsFor(IGuest guest)
    {
        costume.Active = guest is PetGameObject;
        // Counts after the costume button was switched, so the tray narrows to three buttons for a
        // wild animal.
        tray.Width = WidthFor(buttons.Children.Count(static button => button.Active));
    }

    private void UpdateTag()
    {
        if (Guest == null)
            return;
        // An empty nickname falls back to the translated breed name, which is why a language
        // change has to refresh the tag.
        var name = Guest.NickName is { Length: > 0 } nickName ? nickName : language.GetTranslated(breedDic.Get(Guest.Breed).Name);
        var (share, words) = FriendshipOf(Guest);
        tag.Show(Guest.Breed, name, share, words);
    }

    private (float Share, string Words) FriendshipOf(IGuest guest)
    {
        // A pet shows its progress within the current level, and a full bar at the highest one.
        if (guest is PetGameObject petGo)
            return (pet.IsMaxLevel(petGo.Data) ? 1 : pet.LevelFriendshipRate(petGo.Data), $"Lv. {petGo.Level}");
        var target = breedDic.Get(guest.Breed).Friendship;
        // A wild animal that can gain no more counts as complete. With a target of 40, a
        // friendship of 10 gives .25 and "10 / 40", but "40 / 40" once it can't gain.
        var friendship = guest.CanGainFriendship ? guest.Friendship : target;
        return ((float)friendship / target, $"{friendship} / {target}");
    }
}
