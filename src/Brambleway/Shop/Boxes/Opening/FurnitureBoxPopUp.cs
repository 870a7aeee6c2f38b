/*
 * Supplies the furniture-specific parts of a box opening: greeting sound, grade, picture, gift and
 * details. Those that depend on the piece read it through Entry, which looks up the current
 * reward. The swipe hint joins the container in Created and stays hidden until OnPullableChange
 * decides whether to show it, using a count kept in the preferences.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Opens a box with a piece of furniture; the first openings show how to pull the tape.</summary>
public sealed class FurnitureBoxPopUp : BoxPopUp<FurnitureBoxPopUp, Furniture.Id>
{
    private const string GuideCountKey = "FurnitureBoxTouchGuideShowCount";
    private const int GuidedOpenings = 4;

    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly Preferences preferences = null!;

    private readonly SwipeHint touchGuide = new() { AnchoredPosition = new(0, -50), Active = false };

    protected override string Greeting => Current.Type.IsChristmasBox ? SoundId.JingleBell : SoundId.DoorBell;

    protected override Grade Grade => Entry.Grade;

    /// <summary>
    /// Looked up again at each access, so it follows Current when another reward takes its place.
    /// </summary>
    private FurnitureScriptableDictionary.Value Entry => furnitureDic.Get(Current.Reward);

    protected override Element BuildPicture() => new MovingPhoto(Entry, detail: 3) { Inset = Gaps.S, HasShadow = false };

    protected override Element BuildGift() => new MovingPhoto(Entry, detail: 3) { Inset = 0, HasShadow = false, IsStanding = true };

    protected override Element[] BuildDetails() =>
    [
        new Label("Name", Entry.Name.Text(), FontSize.Title) { Wraps = false, Height = 96 },
        new Row("Facts")
        {
            Height = 96,
            Gap = Gaps.S,
            Children = [new Price(Icons.Tile, $"{Entry.Size.x} x {Entry.Size.y}") { Name = "Size" }, .. Seats(Entry)],
        },
    ];

    /// <summary>
    /// Counts showings of the hint, not finished pulls. Stored counts 0 to 3 show it and are raised
    /// by one; the fourth showing stores 4, after which it stays hidden. A call while the tape
    /// can't be pulled hides the hint and leaves the count alone.
    /// </summary>
    protected override void OnPullableChange()
    {
        var count = preferences.Get(GuideCountKey, 0);
        touchGuide.Active = IsPullable && count < GuidedOpenings;
        if (touchGuide.Active)
            preferences.Set(GuideCountKey, count + 1);
    }

    protected override void Created()
    {
        base.Created();
        Container.Add(touchGuide);
    }

    /// <summary>One badge for all animals or for a species; named pets have one each.</summary>
    private static IEnumerable<Element> Seats(FurnitureScriptableDictionary.Value entry) =>
        Enumerable.Range(0, entry.SlotNumber == 0 ? 0 : entry.OwnerPet?.Count ?? 1)
            .Select(seat => Seat(SeatBadge.Of(entry, seat), entry.RequiredPetLevel));

    private static Row Seat(SeatBadge owner, int level) => new("Seat")
    {
        Wide = false,
        Gap = 8,
        Children =
        [
            new Icon($"SeatBadge {owner}", pen => pen.At(0, 0, 0, 1.35f, () => owner.Draw(pen)), 88),
            new Label("Level", $"Lv. {level}") { Wraps = false },
        ],
    };
}
