/*
 * Creates a cell and a notification dot for each breed in the catalog and keeps both by key.
 * ScrollSnapTo uses the cell to bring a profile into view, and the two subscriptions use the dot
 * to announce a new animal.
 */
using Engine;
using Vesk.Animation;
using Vesk.UI;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>A profile of every breed, in the order of the catalog. A newly met animal lights the dot of its photo.</summary>
public sealed class AlbumProfile(NotificationDot buttonDot) : Component
{
    private const float FocusDelay = .6f;

    private readonly AlbumGrid grid = new(nameof(AlbumProfile), new(470, 724), rowGap: 58, hasCraftPaper: true);
    private readonly Dictionary<Key, (Element Cell, NotificationDot Dot)> profiles = [];

    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly IGuest.TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly PetCreator.TamingSubject tamingSubject = null!;

    public Layers Build() => grid.Build("AlbumProfileContainer", this);

    public void ScrollSnapTo(Key breed, bool playFocusAnim)
    {
        // A breed without a profile leaves the view where it is.
        if (!profiles.TryGetValue(breed, out var profile))
            return;
        grid.GoTo(profile.Cell);
        if (playFocusAnim)
            animPreset.ShakeLocalRotationZLongly(profile.Cell).After(FocusDelay).InRealTime();
    }

    protected override void Created()
    {
        foreach (var breed in breedDic.KeysToList())
        {
            var dot = new BramblewayNotificationDot { Parent = buttonDot, IsLeafDot = true, HideOnDiscover = true };
            // The dot is made now but the photo only when its cell is first shown, so an animal
            // can light its dot before its photo exists.
            profiles[breed] = (grid.AddCell($"{breed}Profile", () => new AlbumProfilePhotoElement(breedDic.Get(breed)).Build(dot)), dot);
        }
        // Relies on the flag still being false when the first order is announced.
        Own(takingOrderSubject.Stream.Where(static order => order.Guest is Wildlife { IsTookFirstOrder: false })
            .Subscribe(order => ShowDot(order.Guest.Breed)));
        // Breeds with a WildlifeArea are left out here; their dots are lit by the order above.
        Own(tamingSubject.Stream.Where(record => breedDic.Get(record.Breed).WildlifeArea == null).Subscribe(record => ShowDot(record.Breed)));
    }

    /// <summary>
    /// For an unknown key the default tuple has a null Dot, and nothing happens.
    /// </summary>
    private void ShowDot(Key breed) => profiles.GetValueOrDefault(breed).Dot?.Show();
}
