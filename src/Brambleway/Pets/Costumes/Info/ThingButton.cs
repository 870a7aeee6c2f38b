/*
 * A square button whose look follows the ownership that its subclass reports. The order matters:
 * Build stores the size and lays out the layers, Created makes the picture at that size, and
 * UpdateView then colours it and picks the mark. Subclasses supply the ownership, the picture and
 * the reaction to a tap.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.UI;

namespace Brambleway;

/// <summary>A sticker with a thing that the player owns, or with a question mark or a lock. A tap opens its info.</summary>
public abstract class ThingButton(string name) : UpdatableUIView
{
    private readonly Sticker ground = new();
    private readonly Drawing questionMark = new("Question", 42, 42, static (pen, box) => pen.Slab(box, 21, Theme.Paper, 3, 3, .15f))
    {
        Children = [new Label("Mark", "?", FontSize.Small) { Color = Theme.Hint, Wraps = false }],
    };
    private readonly Icon padlock = new(Icons.Lock, 48) { Name = "Lock" };
    private readonly Layers picture = new("Image");

    [Inject("catalog_element_silhouette_lock")] private readonly SKColor silhouetteLockColor = default;
    [Inject("catalog_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;

    /// <summary>
    /// Null until Created has run; UpdateView relies on it.
    /// </summary>
    private Element thing = null!;
    private float pictureSize;

    public abstract Ownership Ownership { get; }

    public Touchable Build(float size)
    {
        // The picture takes .76 of the side and the margins .12 each, which add up to 1: a tile of
        // 100 has a picture of 76 between margins of 12.
        pictureSize = size * .76f;
        picture.Inset = size * .12f;
        // Both marks can share a corner because UpdateView shows at most one of them.
        questionMark.Pin = padlock.Pin = new(1, 0, -12, 2);
        return new(name)
        {
            Width = size,
            Height = size,
            Clicked = ShowInfo,
            Components = [this],
            Children = [ground, picture, questionMark, padlock],
        };
    }

    public override void UpdateView()
    {
        // Read once, since subclasses look it up on each access, and all the layers must show the
        // same state.
        var ownership = Ownership;
        ground.Show(ownership == Ownership.Own ? Theme.Lawn : Theme.Hollow);
        // A locked thing becomes a silhouette through its layer, an unknown one is tinted itself.
        // The other values undo this when the ownership changes.
        picture.Silhouette = ownership == Ownership.Locked ? silhouetteLockColor : default;
        thing.Tint = ownership == Ownership.Unknown ? silhouetteQuestionColor : SKColors.White;
        questionMark.Active = ownership == Ownership.Unknown;
        padlock.Active = ownership == Ownership.Locked;
    }

    protected abstract Element BuildPicture(float size);

    protected abstract void ShowInfo();

    protected override void Created()
    {
        // Made here and not in Build, because subclasses need their injected tables for it.
        thing = BuildPicture(pictureSize);
        picture.Add(thing);
    }

    private sealed class Sticker() : Drawing("Ground", (_, _) => { })
    {
        // The colour is part of the name, so each ground has its own. Until the first call the
        // sticker draws nothing.
        public void Show(SKColor color) => Change($"Sticker {color}", (pen, box) => AlbumBook.Sticker(pen, box, color));
    }
}
