/*
 * Joins the data of one catalog piece to the card that shows it. Build makes the card and adds
 * this component to it, so Refresh, Focus and IsMarked, which work on Object, may be used only
 * afterwards. Refresh reads the ownership and sets each part of the card to match, and it returns
 * that state so that a group can count its owned entries.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// An entry of the catalog, like a place in an album: a stamped card in the colour of its grade when owned, a tinted picture with a
/// question mark when within reach, else a shape with the level that unlocks it.
/// </summary>
public sealed class CatalogListElement(Enum id, IItemValue value, NotificationDot buttonDot) : Component
{
    private const float Size = 248;

    [Inject] private readonly Items items = null!;
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    /// <summary>
    /// The four colours share one type, so each is injected by a key.
    /// </summary>
    [Inject("catalog_element_bg_own")] private readonly SKColor bgOwnColor = default;
    [Inject("catalog_element_bg_not_own")] private readonly SKColor bgNotOwnColor = default;
    [Inject("catalog_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;
    [Inject("catalog_element_silhouette_lock")] private readonly SKColor silhouetteLockColor = default;

    private readonly BramblewayNotificationDot notificationDot = new() { Parent = buttonDot, IsLeafDot = true, HideOnDiscover = true };
    private readonly Drawing ground = new("Shine", PaintShine);
    private readonly MovingPhoto photo = new(value) { Inset = Gaps.S };
    private readonly Icon padlock = new(Icons.Lock, 46) { Name = "Lock" };
    private readonly Label title = new("Name", size: FontSize.Small - 2) { LineHeight = 1 };
    private readonly Drawing stamp = new("Stamp", 52, 52, PaintStamp) { Pin = new(1, 0, 6, -6) };
    private readonly Label question = new("Question", "?", FontSize.Title) { Pin = new(1, 0, -4, -8), Color = Theme.Shape, Rim = Theme.Paper };

    public Enum Id => id;

    public int UnlockLevel => value.UnlockLevel;

    /// <summary>
    /// Looked up on each read and not stored, so it can be newer than what the card shows.
    /// </summary>
    public Ownership Ownership => items.OwnershipOf(id);

    /// <summary>A ring shows the piece that the player asked about.</summary>
    public bool IsMarked { set => ((Card)Object).IsChosen = value; }

    public Card Build()
    {
        var picture = new Layers("Picture") { Height = Size - 48, Children = [ground, photo, stamp, question] };
        if (value.Grade != Grade.Normal)
        {
            picture.Add(new Glint(Size));
            picture.Add(ItemMarks.StarTag(value.Grade));
            // The photo moves down to clear the star tag, which only grades other than Normal
            // carry.
            photo.Inset = ItemMarks.BelowStars;
        }
        // Puts the enclosing class before the id: Furniture.Id.StoneBench becomes
        // FurnitureStoneBench. The id's enum must therefore be nested in a class, or DeclaringType
        // is null and this throws.
        var name = $"{id.GetType().DeclaringType!.Name}{id}";
        var words = new Row("Words") { Wide = true, Height = 60, Gap = 4, Pad = new(6, 0), Children = [padlock, title] };
        return new(name) { Clicked = OnClick, Children = [picture, words], Components = [this, notificationDot] };
    }

    public bool IsOwn() => items.IsOwn(id);

    public Ownership Refresh()
    {
        var ownership = Ownership;
        var isOwn = ownership == Ownership.Own;
        var isLocked = ownership == Ownership.Locked;
        padlock.Active = isLocked;
        ground.Active = stamp.Active = isOwn;
        question.Active = ownership == Ownership.Unknown;
        // Only a locked entry hides its name, behind the level; one with a question mark already
        // shows it.
        title.Text = isLocked ? $"Lv. {UnlockLevel}" : value.Name.Text();
        photo.IsMoving = isOwn;
        // Ink and tint are set in every state, so an entry that has since been unlocked or gained
        // loses the colours of its earlier state.
        photo.Ink = isLocked ? silhouetteLockColor : null;
        photo.Tint = question.Active ? silhouetteQuestionColor : SKColors.White;
        var card = (Card)Object;
        card.IsEmptyPlace = !isOwn;
        var empty = isLocked ? bgNotOwnColor.Mix(Theme.Go, .2f) : bgNotOwnColor;
        card.Color = isOwn ? bgOwnColor.Mix(value.Grade.Color, .6f) : empty;
        return ownership;
    }

    public Tween Focus() => animPreset.ShakeLocalRotationZLongly(Object).InRealTime();

    public void OnThisElementFirstCreate() => notificationDot.Show();

    /// <summary>
    /// Drawn in units of a box 78 wide and scaled to fit. At 52 the scale is 2/3, so the paper's
    /// radius of 36 becomes 24 and its outline still fits in the half width of 26.
    /// </summary>
    private static void PaintStamp(Pen pen, SKRect box) => pen.At(box.MidX, box.MidY, -14, box.Width / 78, () =>
    {
        using var paper = Paths.Oval(0, 0, 36, 36);
        using var ring = Paths.Oval(0, 0, 27, 27);
        pen.Shadow(paper, .2f, 4);
        pen.Fill(paper, Theme.Paper);
        pen.Line(paper, Theme.NewsPlate, 5);
        pen.Line(ring, Theme.NewsPlate, 2.5f);
        pen.At(0, 0, 0, .42f, () => Motifs.Paw(pen, Theme.NewsPlate));
    });

    /// <summary>A light spot behind an owned piece.</summary>
    private static void PaintShine(Pen pen, SKRect box) =>
        pen.Glow(box.MidX, box.MidY, box.Height * .62f, SKColors.White, .75f);

    /// <summary>
    /// Passes the ownership of this moment, not the one from the last Refresh.
    /// </summary>
    private void OnClick() => editableInfoPopUp.Set(id, Ownership).Show();
}
