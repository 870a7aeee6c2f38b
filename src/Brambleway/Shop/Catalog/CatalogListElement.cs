using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Localize;

namespace Brambleway;

/// <summary>An entry of the catalog: ticked when owned, paler with an empty circle when within reach, else a locked shape.</summary>
public sealed class CatalogListElement(Enum id, IItemValue value) : Component
{
    private const float Size = 248;

    private static readonly Pin MarkPlace = new(1, 0, -6, 6);

    [Inject] private readonly Items items = null!;
    [Inject] private readonly EditableInfoPopUp editableInfoPopUp = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject("catalog_element_bg_own")] private readonly SKColor bgOwnColor = default;
    [Inject("catalog_element_bg_not_own")] private readonly SKColor bgNotOwnColor = default;
    [Inject("catalog_element_silhouette_lock")] private readonly SKColor silhouetteLockColor = default;

    private readonly BramblewayNotificationDot notificationDot = new() { IsLeafDot = true, HideOnDiscover = true };
    private readonly Well ground = new();
    private readonly MovingPhoto photo = new(value) { Inset = Gaps.S };
    private readonly Icon padlock = new(Icons.Lock, 46) { Name = "Lock", Pin = MarkPlace };
    private readonly Label title = new("Name", size: FontSize.Small - 2) { Wide = true, Height = 60, LineHeight = 1 };
    private readonly Drawing circle = new("Circle", 44, 44, PaintCircle) { Pin = MarkPlace };
    private readonly Seal tick = new() { Name = "Tick", Floats = false, Pin = MarkPlace, Scale = new(.62f) };

    public Enum Id => id;

    public int UnlockLevel => value.UnlockLevel;

    public Ownership Ownership => items.OwnershipOf(id);

    public Card Build()
    {
        var picture = new Layers("Picture") { Height = Size - 48, Children = [ground, photo, padlock, circle, tick] };
        if (value.Grade != Grade.Normal)
        {
            picture.Add(new Glint(Size));
            picture.Add(ItemMarks.StarTag(value.Grade));
            photo.Inset = ItemMarks.BelowStars;
        }
        var name = $"{id.GetType().DeclaringType!.Name}{id}";
        return new(name) { Clicked = OnClick, Children = [picture, title], Components = [this, notificationDot] };
    }

    public bool IsOwn() => items.IsOwn(id);

    public Ownership Refresh()
    {
        var ownership = Ownership;
        var isOwn = ownership == Ownership.Own;
        padlock.Active = ownership == Ownership.Locked;
        circle.Active = ownership == Ownership.Unknown;
        tick.Active = isOwn;
        title.Text = padlock.Active ? "???" : value.Name.Text();
        title.Color = isOwn ? Theme.Text : Theme.Hint;
        photo.IsMoving = isOwn;
        photo.Opacity = circle.Active ? .78f : 1;
        photo.Silhouette = padlock.Active ? silhouetteLockColor.Mix(value.Grade.Color.Shade(.2f), .6f) : default;
        var gradeColor = value.Grade == Grade.Normal ? Theme.Lawn : value.Grade.Color.Light(.45f);
        ground.Color = isOwn ? gradeColor : gradeColor.Mix(Theme.Paper, .45f);
        ((Card)Object).Color = isOwn ? bgOwnColor : bgNotOwnColor;
        return ownership;
    }

    public Tween Focus() => animPreset.ShakeLocalRotationZLongly(Object).InRealTime();

    public void OnThisElementFirstCreate() => notificationDot.Show();

    private static void PaintCircle(Pen pen, SKRect box)
    {
        using var circle = Paths.Oval(box.MidX, box.MidY, 17, 17);
        pen.Fill(circle, Theme.Paper.Opacity(.8f));
        pen.Line(circle, Theme.Hint.Opacity(.55f), 4);
    }

    private void OnClick() => editableInfoPopUp.Set(id, Ownership).Show();
}
