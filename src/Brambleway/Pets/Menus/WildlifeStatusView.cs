/*
 * Shows how many untamed dogs and cats live in the current area, and asks for a profile from there
 * when tapped. Build creates the elements and hands the same instances to the component, so that
 * UpdateView changes what is on screen. Area moves, tamings and transits to the world or the
 * kitchen each trigger a full recount, so no count is carried from one update to the next.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;
using static Brambleway.BreedScriptableDictionary;

namespace Brambleway;

/// <summary>Counts the dogs and cats of the place on screen that are not friends yet. A tap shows them in the album.</summary>
public sealed class WildlifeStatusView(Touchable container, Price dogs, Price cats) : UpdatableUIView
{
    /// <summary>How far the caption reaches below the counts.</summary>
    private const float CaptionOverhang = 36;

    /// <summary>
    /// The breed that a tap requests for each area. In an area without an entry, a tap publishes
    /// nothing.
    /// </summary>
    private static readonly Dictionary<Areas.Id, BreedScriptableDictionary.Key> Representatives = new()
    {
        [Areas.Id.WindBlowBench] = BreedScriptableDictionary.Key.Goldie,
        [Areas.Id.DogStatue] = BreedScriptableDictionary.Key.Milo,
        [Areas.Id.Fountain] = BreedScriptableDictionary.Key.Curry,
        [Areas.Id.Gazebo] = BreedScriptableDictionary.Key.Brandy,
        [Areas.Id.Pond] = BreedScriptableDictionary.Key.Chou,
        [Areas.Id.Busking] = BreedScriptableDictionary.Key.ShaSha,
        [Areas.Id.Lake] = BreedScriptableDictionary.Key.Dexter,
    };

    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly WildlifeList wildlifeList = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly BreedRequests.ProfileSubject profileSubject = null!;
    [Inject] private readonly Areas.MoveSubject areaMoveSubject = null!;
    [Inject] private readonly PetCreator.TamingSubject tamingSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;

    /// <summary>
    /// Written only by OnTransit. It starts as false, so the world is assumed until a kitchen
    /// transit arrives.
    /// </summary>
    private bool isInKitchen;

    public static Element Build()
    {
        var (dogs, cats) = (Count(Species.Dog), Count(Species.Cat));
        var container = new Touchable("Container")
        {
            Active = false,
            Width = 320,
            Height = 96 + CaptionOverhang,
            Components = [new ButtonClickSoundEffector(), new IgnoredInTutorials()],
            Children =
            [
                new Row("Counts") { Gap = Gaps.S, Align = 1, Inset = new(0, CaptionOverhang, 0, 0), Children = [dogs, cats] },
                new Drawing("StatusCaption", 222, 46, (pen, box) => pen.Slab(box, 23, Tone.Pink.Light(.6f), 0, 3.5f, .15f))
                {
                    Pin = new(1, 0),
                    Children = [new Label("Words", Language.Id.ToBefriend.Text(), FontSize.Small) { Wraps = false, Inset = new(12, 0) }],
                },
            ],
        };
        // The component sits on the outer element and switches only the container inside it, so
        // hiding the counts leaves the component's own element alone.
        return new Layers(nameof(WildlifeStatusView)) { Components = [new WildlifeStatusView(container, dogs, cats)], Children = [container] };
    }

    public override void UpdateView()
    {
        container.Active = areas.Current != Areas.Id.My && !isInKitchen;
        // The two area ids are compared by number, so an area must have the same number in both
        // enums. Renumbering one of them would count the animals of the wrong place.
        var living = wildlifeList.All.Where(wildlife => (int)wildlife.AreaId == (int)areas.Current)
            .ToLookup(wildlife => breedDic.Get(wildlife.Breed).Species);
        foreach (var (species, count) in new[] { (Species.Dog, dogs), (Species.Cat, cats) })
        {
            // A species disappears only if none of its animals lives here. With three dogs, one of
            // them tamed, and no cats, the dogs show 2 and the cats are hidden; once all three are
            // tamed, the dogs show 0.
            count.Active = living.Contains(species);
            // A lookup gives an empty sequence for a missing species, so this counts 0 instead of
            // throwing.
            count.Amount = $"{living[species].Count(wildlife => !wildlife.IsTamed())}";
        }
        base.UpdateView();
    }

    public void OnClick()
    {
        // An order being taken by any wild animal, even in another area, blocks the tap.
        if (wildlifeList.All.Any(wildlife => wildlife.IsTakingOrder))
            return;
        // The request goes out without focus, unlike that of the profile buttons, since the breed
        // only represents its area.
        if (Representatives.TryGetValue(areas.Current, out var breed))
            profileSubject.Publish(new(breed, Focus: false));
    }

    protected override void Created()
    {
        container.Clicked = OnClick;
        Own(areaMoveSubject.Stream.Subscribe(_ => UpdateView()));
        Own(tamingSubject.Stream.Subscribe(_ => UpdateView()));
        Own(worldTransitSubject.Stream.Subscribe(_ => OnTransit(toKitchen: false)));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => OnTransit(toKitchen: true)));
    }

    private void OnTransit(bool toKitchen)
    {
        // The flag has to be set first, because UpdateView reads it to decide whether the
        // container shows.
        isInKitchen = toKitchen;
        UpdateView();
    }

    private static Price Count(Species species) =>
        new(species == Species.Dog ? BalloonArt.Dog : BalloonArt.Cat, "0", FontSize.Label) { Name = $"{species}" };
}
