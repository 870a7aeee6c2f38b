/*
 * Lifting a finger starts a tween to the nearest target, and the next touch stops it. IsLock only
 * holds back new snaps; a tween already running goes on.
 */
using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.Event;

namespace Brambleway;

/// <summary>Snaps sideways to the nearest of the given positions when a finger is lifted.</summary>
public sealed class FingerUpToSnap(params SceneObject[] targets) : Component
{
    [Inject] private readonly FingerDownSubject fingerDownSubject = null!;
    [Inject] private readonly FingerUpSubject fingerUpSubject = null!;
    [Inject] private readonly AnimationPreset.Settings animPresetSettings = null!;

    private Tween? moveXTweener;

    public bool IsLock { get; set; }

    protected override void Created()
    {
        Own(fingerDownSubject.Stream.Subscribe(_ => moveXTweener?.Stop()));
        Own(fingerUpSubject.Stream.Subscribe(_ => Snap()));
    }

    private void Snap()
    {
        var place = Object.WorldPosition;
        // Distance counts both axes: from (0, 0), a target at (3, 0) beats one at (2, 4), and x
        // becomes 3. Without targets nothing moves.
        if (!IsLock && targets.MinBy(target => Vector2.Distance(target.WorldPosition, place)) is { } nearest)
            moveXTweener = Object.MoveInWorldTo(place with { X = nearest.WorldPosition.X }, animPresetSettings.Duration);
    }
}
