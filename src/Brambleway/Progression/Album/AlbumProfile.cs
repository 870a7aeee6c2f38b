using Engine;
using Vesk.Animation;
using Vesk.UI;

namespace Brambleway;

/// <summary>The album's profiles, in the order of the catalog on its left and right page.</summary>
public sealed class AlbumProfile(NotificationDot buttonDot) : Component
{
    public const float Gutter = 72;

    private const float FocusDelay = .6f;

    private readonly List<AlbumProfilePhotoElement> elements = [];

    [Inject] private readonly AnimationPreset animPreset = null!;

    public Table Build(BreedScriptableDictionary breedDic)
    {
        elements.AddRange(breedDic.KeysToList().Select(breed => new AlbumProfilePhotoElement(breedDic.Get(breed), buttonDot)));
        return new("AlbumProfileContainer", 2)
        {
            Gap = Gutter,
            RowGap = 64,
            Components = [this],
            Children = [.. elements.Select(element => element.Build())],
        };
    }

    public void ScrollSnapTo(BreedScriptableDictionary.Key breed, bool playFocusAnim)
    {
        if (elements.Find(element => element.Breed == breed)?.Object is not Element profile)
            return;
        Object.GetAbove<Scroller>()!.Centre(profile, atOnce: true);
        if (playFocusAnim)
            animPreset.ShakeLocalRotationZLongly(profile).After(FocusDelay).InRealTime();
    }
}
