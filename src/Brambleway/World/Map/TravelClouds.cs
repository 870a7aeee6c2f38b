using System.Numerics;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Covers an area with clouds while it is being painted, after the player has come there or widened the window.</summary>
public sealed class TravelClouds : Component
{
    /// <summary>How long the clouds wait for what stands on the ground. Without the ground they never open.</summary>
    private const float MostSeconds = 15;

    private const float CloudSeconds = 1.2f;

    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly CloudTransition clouds = null!;
    [Inject] private readonly SubScene subScene = null!;

    /// <summary>Where the player has been. Any other place is still to be painted.</summary>
    private readonly HashSet<Areas.Id> visited = [];

    private Routine? cover;

    /// <summary>Whether the area that the player has come to may still be hidden.</summary>
    public bool IsCovering { get; private set; }

    private bool IsGroundPainted => areas.GetArea(areas.Current)!.Object.TryGet<PlaceView>() is not { IsGroundPainted: false };

    private bool IsRestPainted => !Stage.Seen.Any(static seen => seen is Picture { Sprite.IsAwaited: true });

    private bool IsInKitchen => subScene.Current == SubScene.Scene.Kitchen;

    public void TravelTo(Areas.Id area, Vector2 relate = default)
    {
        visited.Add(areas.Current);
        areas.Move(area, relate);

        // Or it would show for a moment, bare, before the clouds come.
        if (!visited.Contains(area) && !IsInKitchen)
            clouds.Cover();
        CoverUntilPainted();
    }

    /// <summary>To be called when the window needs more of the area.</summary>
    public void CoverUntilPainted() => StartRoutine(ref cover, Cover());

    private IEnumerable<Wait> Cover()
    {
        do
        {
            // The clouds would hide the kitchen, and the area is not seen there.
            if (IsInKitchen)
            {
                Uncover();
                yield return Wait.Until(() => !IsInKitchen);
            }
            IsCovering = true;

            // What the camera sees here is requested when it is first drawn.
            yield return Wait.Frames(2);
            if (IsGroundPainted && IsRestPainted)
                break;
            clouds.Cover();
            var start = Stage.Clocks.Real.Seconds;
            yield return Wait.Until(() =>
                IsInKitchen || (IsGroundPainted && (IsRestPainted || Stage.Clocks.Real.Seconds - start > MostSeconds)));
        }
        while (IsInKitchen);
        Uncover();
    }

    private void Uncover()
    {
        clouds.FadeOut(CloudSeconds);
        IsCovering = false;
    }
}
