/*
 * Builds the object tree of an area from its catalog row. Build makes the place view first,
 * because Zone adds each zone with its animal to it, and then the notices, which nomad areas lack.
 * The tree is more than layout: an animal finds its zone and area by looking upwards, and the
 * names of both objects become part of its stored key.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Touch;

namespace Brambleway;

/// <summary>The objects of a wildlife area.</summary>
public sealed class WildlifeScene(SpriteCache spriteCache)
{
    /// <summary>In front of the animals.</summary>
    private const int NoticeOrder = 9500;

    /// <summary>Words on the note become no smaller: 12 pixels in a window 720 high.</summary>
    private const float SmallestOnNote = 19;

    public SceneObject Build(WildlifeAreaCatalog.Row row)
    {
        var view = new PlaceView(row.Id, row.Place);
        // The list is needed because Zone changes the view and the zones are used twice below; a
        // lazy query would build the animals twice. Spots are found by breed, not by zone name,
        // since the two can differ, as for Skipy in DachshundZone.
        var zones = row.Slots.Select(slot => Zone(slot, row.Place.Spots[$"{slot.Breed}"], view)).ToList();
        // Keeps the order of the slots, whose index is the number in the stored visit flags.
        var gens = zones.Select((zone, i) => new WildlifeAreaGameObject.Gen(zone.Get<WildlifeZone>(), row.Slots[i].Probability));
        var position = WildlifeAreaCatalog.PositionOf(row.Id);
        var sign = WildlifeArea.IsNomad(row.Id) ? null : LevelSign(row);
        SceneObject[] notices = sign == null ? [] : [sign, Memo(row)];
        // Has to stay the plain id: Wildlife builds its key from this name, and Row.SaveKeys
        // builds the same key from the id.
        return new($"{row.Id}")
        {
            Position = position,
            Components = [new PlaceArea((Areas.Id)row.Id), new WildlifeAreaGameObject(row, [.. gens], sign?.Get<LevelNoticeSign>()), view],
            Children = [.. zones, .. notices],
        };
    }

    /// <summary>
    /// A spot that keeps its pose uses it for ordering too and has no reading activity, so a flyer
    /// leaves the pose of that animal alone.
    /// </summary>
    private SceneObject Zone(WildlifeAreaCatalog.Slot slot, Spot spot, PlaceView place)
    {
        var view = new AnimalView(slot.Breed, spot.Pose, spot.Facing) { Unit = PlaceView.Unit * Place.AnimalSize };
        var balloonAnchor = new SceneObject("BalloonAnchor") { Rotation = spot.BalloonLean };
        var animal = new SceneObject($"{slot.Breed}")
        {
            Components =
            [
                new Wildlife(slot.Breed, slot.Hunger, view, balloonAnchor)
                {
                    FixSpriteCenter = PlaceView.InWorld(0, -spot.BalloonLift),
                    Idling = new(spot.Pose),
                    InSnow = spot.InSnow is { } pose ? new(pose) : null,
                    Ordering = new(spot.KeepsPose ? spot.Pose : Pose.Order, Mood.Eager),
                    Reading = spot.KeepsPose ? null : new(Pose.Read, Prop: Prop.Flyer),
                },
            ],
            Children =
            [
                new("Sprite")
                {
                    // Only the sprite starts inactive. Wildlife sits on the parent object and
                    // switches the sprite on in Show and off in Hide.
                    Active = false,
                    Components = [view, new HitArea(), new TouchSelectable { Tag = Tag.WildlifeSelectable }],
                },
                balloonAnchor,
            ],
        };
        // The slot name goes into the stored keys, so changing it loses the friendship and hunger
        // saved for this animal.
        var zone = new SceneObject(slot.Name) { Components = [new WildlifeZone { Light = spot.Light }], Children = [animal] };
        place.Add(new(zone, animal, view, spot));
        return zone;
    }

    /// <summary>
    /// Width and height stay in the units of the drawing and Scale turns them into world size; the
    /// position is not affected by that scale and is converted by itself.
    /// </summary>
    private static Layers Words(SKRect room, int order, Label label) => new("Words")
    {
        Position = PlaceView.InWorld(room.MidX, room.MidY),
        Scale = new(PlaceView.Unit),
        Width = room.Width,
        Height = room.Height,
        Components = [new Canvas { Order = order }],
        Children = [label],
    };

    private SceneObject LevelSign(WildlifeAreaCatalog.Row row)
    {
        // Made first because the sign component and the board need the same label.
        var text = new Label("UnlockLevelText", size: 28) { Inset = 0 };
        return new(nameof(LevelNoticeSign))
        {
            Position = PlaceView.InWorld(row.Place.Notice.X, row.Place.Notice.Y),
            Scale = new(Notices.Scale),
            Components = [new LevelNoticeSign(row.Id, text), LevelNoticeSign.NewAnimator()],
            Children =
            [
                new("Board")
                {
                    Components = [Show(Notices.LevelSign, NoticeOrder)],
                    Children = [Words(Notices.LevelWords, NoticeOrder + 1, text)],
                },
            ],
        };
    }

    /// <summary>
    /// The layers follow each other from the back: note 9500, its words 9501, button picture 9502,
    /// button words 9503.
    /// </summary>
    private SceneObject Memo(WildlifeAreaCatalog.Row row)
    {
        var promise = new Label("Promise", size: 25) { Inset = 0, Wraps = false, Smallest = SmallestOnNote };
        var offer = new Label("Offer", size: 21) { Color = Theme.Hint, LineHeight = 1.05f, Smallest = SmallestOnNote, Inset = 0 };
        var memo = new SceneObject(nameof(WillBeBackMemo))
        {
            Components = [new WillBeBackMemo(row.Place, promise, offer), Show(Notices.Note, NoticeOrder)],
            Children = [Words(Notices.NoteWords, NoticeOrder + 1, promise), Words(Notices.OfferWords, NoticeOrder + 1, offer)],
        };
        // The purchaser needs the finished memo and the button needs the purchaser, so the button
        // is added to the memo afterwards.
        var purchaser = new AdsGenPurchaser($"{row.Id}", memo);
        // One picture serves both as a component of the button object and as the one that
        // AdsGenButton is given.
        var picture = Show(Notices.AdButton, NoticeOrder + 2);
        // Both texts lie in the same place on the button, and AdsGenButton receives the two of
        // them.
        var (normal, waiting) = (ButtonWords(Language.Id.WatchAd), ButtonWords(Language.Id.AdsNotAvailable));
        memo.Add(new SceneObject(nameof(AdsGenButton))
        {
            Position = PlaceView.InWorld(Notices.NoteButton.X, Notices.NoteButton.Y),
            Components =
            [
                purchaser, new AdsGenButton(purchaser, picture, normal, waiting), picture, new HitArea(),
                new TouchSelectable { Tag = Tag.InGameButtonSelectable },
            ],
            Children = [normal, waiting],
        });
        return memo;

        static Layers ButtonWords(Language.Id words) => Words(
            Notices.ButtonWords, NoticeOrder + 3,
                new($"{words}", words.Text(), 21) { Wraps = false, Smallest = SmallestOnNote, Inset = 0 });
    }

    private Picture Show(Cutout cutout, int order) => new(PlaceView.SpriteOf(spriteCache, cutout)) { Order = order };
}
