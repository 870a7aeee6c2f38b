/*
 * Shows one breed's photo, with its caption and a row of things below. Build assembles the parts
 * once, and UpdateView decides from the pet record and the wildlife entry which of them are
 * active: a record makes a friend, a first order taken makes a guest, and anything else is a
 * stranger. Updated follows the width of the cell, which changes between the list and the book,
 * and rebuilds the things only when that width differs.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>One breed in the album: a silhouette while it is a stranger, in colour as a guest, and with its level as a friend.</summary>
public sealed class AlbumProfilePhotoElement(BreedScriptableDictionary.Value breed) : UpdatableUIView
{
    private const float ThingsWidth = 470;

    /// <summary>How far inside the cell the craft paper of the book is stitched.</summary>
    private const float Stitching = 26;

    private const float TileSize = 128;
    private const float TextSize = FontSize.Small - 2;

    private readonly AlbumPhoto photo = new("Photo", captionHeight: 168, (int)breed.Key);
    private readonly Progress friendship = new(0, Theme.Love.Light(.25f))
    {
        Pin = new(.5f, 0, 0, 26),
        SizeDelta = new(-50, 44),
        Wide = true,
        HasInkWords = true,
    };

    /// <summary>
    /// Lies in the same strip of the caption as the friendship bar. UpdateView shows it only for
    /// strangers, and the bar only for known breeds, so they never overlap.
    /// </summary>
    private readonly Row source = new("Source")
    {
        Pin = new(0, 0, 28, 26),
        Height = 44,
        Gap = 8,
        Children =
        [
            new Icon(Icons.Map, 44),
            new Label("Words", GradedInfoPopUp.SourceText(breed.Source), TextSize) { Color = Theme.Hint, Wraps = false },
        ],
    };
    private readonly Layers things = new("ThingsPlace");
    private readonly Icon sticker = new(Icons.Heart, 92) { Name = "FriendSticker" };

    private readonly Icon pencil = new(Icons.Pencil, 44) { Pin = new(1, 0, -26, 96) };
    /// <summary>
    /// The width for which the things were last built; it starts at 0, so the call in Build is not
    /// skipped.
    /// </summary>
    private float thingsWidth;

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly WildlifeList wildlifeList = null!;
    [Inject] private readonly BreedInfoPopUp breedInfoPopUp = null!;

    private BreedScriptableDictionary.Key Breed => breed.Key;

    private bool HasSource => GradedInfoPopUp.SourceText(breed.Source) != "";

    public Column Build(NotificationDot dot)
    {
        var name = PetNameInputField.BuildCaption(Breed);
        // Keys divisible by 3 wear the sticker on the left, the others on the right, tilted the
        // opposite way: 6 goes left at 14, 7 goes right at -14.
        var isLeft = (int)Breed % 3 == 0;
        name.Pin = new(.5f, 0, 0, 80);
        name.SizeDelta = new(-50, 76);
        name.Wide = true;
        sticker.Pin = new(isLeft ? 0 : 1, 1, isLeft ? -12 : 12, 10);
        sticker.Rotation = isLeft ? 14 : -14;
        // The photo has no height of its own and grows into what the things leave of the column.
        photo.Height = 0;
        photo.Grow = 1;
        photo.Clicked = () => breedInfoPopUp.SetBreed(Breed).Show();
        photo.Add(name);
        photo.Add(pencil);
        photo.Add(friendship);
        photo.Add(source);
        photo.Add(sticker);
        photo.Add(dot);
        ShowThings(ThingsWidth);
        return new("Content")
        {
            Inset = 0,
            Pad = new(0, 8, 0, 0),
            Gap = Gaps.M - 2,
            Components = [this],
            Children = [photo, things],
        };
    }

    public override void UpdateView()
    {
        var record = pet.Find(Breed);
        var wildlife = wildlifeList.Find(Breed);
        // Comparing with true also covers a breed without a wildlife entry, where the left side is
        // null.
        var isKnown = record != null || wildlife?.IsTookFirstOrder == true;
        photo.Show(Breed, isKnown, record?.Costumes);
        friendship.Active = isKnown;
        source.Active = !isKnown && HasSource;
        sticker.Active = record != null;
        pencil.Active = record != null;
        friendship.Words = record == null ? Language.Id.AlbumGuest.Text() : $"Lv. {pet.GetPetLevel(record)}";
        friendship.Value = record != null ? ProgressOf(record) : ProgressOf(wildlife);
    }

    /// <summary>
    /// In the book the things stay inside the stitching on both sides: a cell 500 wide leaves 500 -
    /// 52 = 448, and from 522 on the limit of 470 holds.
    /// </summary>
    protected override void Updated(float seconds) =>
        ShowThings(Stage.View.IsLandscape ? MathF.Min(ThingsWidth, ((Element)Object).Width - 2 * Stitching) : ThingsWidth);

    private void ShowThings(float width)
    {
        // This runs every frame, so an unchanged width must return before the children are
        // replaced.
        if (width == thingsWidth)
            return;
        thingsWidth = width;
        things.ReplaceChildren(BreedThings.Build(breed, width, TileSize, TextSize));
    }

    private float ProgressOf(Pet.Data record) => pet.IsMaxLevel(record) ? 1 : pet.LevelFriendshipRate(record);

    /// <summary>
    /// The check for a positive Friendship avoids a division by zero, and the cast keeps the
    /// fraction: 30 of 120 gives .25. A surplus is capped at 1, and a missing entry gives 0.
    /// </summary>
    private float ProgressOf(Wildlife? wildlife) =>
        wildlife != null && breed.Friendship > 0 ? Math.Min(1, (float)wildlife.Friendship / breed.Friendship) : 0;
}
