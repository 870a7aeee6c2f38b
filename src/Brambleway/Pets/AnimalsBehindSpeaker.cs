/*
 * Fades out animals that overlap the speaker of a message, and fades them in again afterwards.
 * Each update first adds newly covered animals to the faded list, then moves the opacity of each
 * listed one a step down or up. An animal stays listed until it is fully opaque again, even if it
 * is no longer seen.
 */
using Engine;

namespace Brambleway;

/// <summary>Fades the animals of the park that stand behind a speaking character: parts of them would stick out from behind it.</summary>
public sealed class AnimalsBehindSpeaker : Component
{
    private const float FadeSeconds = .2f;

    [Inject] private readonly NPCMessageBox messageBox = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    private readonly List<AnimalView> faded = [];

    protected override void Updated(float seconds)
    {
        // The message box gives the area in the interface camera's space, while the animals'
        // extents are in the main camera's.
        Area? speaker = messageBox.SpeakerArea is { } area ? mainCamera.FromCamera(uiCamera, area) : null;
        if (speaker is { } covered)
            FindAnimals(covered);
        // Runs backwards because RemoveAt moves the later entries down.
        for (var i = faded.Count - 1; i >= 0; i--)
        {
            var animal = faded[i];
            var isBehind = speaker is { } place && animal.IsEnabled && animal.WorldExtent.Overlaps(place);
            // At 60 frames per second a step would be 1/12, so a full fade would take 12 frames.
            // The clamp ends at exactly 1, which the comparison below relies on.
            animal.Opacity = Math.Clamp(animal.Opacity + (isBehind ? -1 : 1) / (FadeSeconds * Clocks.FramesPerSecond), 0, 1);
            if (animal.Opacity == 1)
                faded.RemoveAt(i);
        }
    }

    private void FindAnimals(Area speaker)
    {
        var seen = Stage.Seen;
        for (var i = 0; i < seen.Count; i++)
        {
            // An animal listed twice would fade at double speed.
            if (seen[i] is AnimalView animal && animal.Object.Layer == Layer.World && animal.WorldExtent.Overlaps(speaker) && !faded.Contains(animal))
                faded.Add(animal);
        }
    }
}
