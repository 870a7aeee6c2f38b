using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Touch;

namespace Brambleway;

/// <summary>An animal of the scenery hops and makes a sound when it is tapped. Until then it is off and costs nothing.</summary>
/// <param name="actor">Hops by itself; without one, the object is moved.</param>
public sealed class HopWhenTapped(string sound, Actor? actor = null) : Component
{
    private const float Seconds = .4f;
    private const float Height = .2f;

    [Inject] private readonly TapSubject taps = null!;
    [Inject] private readonly TapToSelect tapToSelect = null!;
    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private float time;
    private Vector2 ground;
    private Vector2 lifted;

    protected override void Created()
    {
        // For the mouse's pointing hand only: a thing behind the animal is selected first.
        Object.Add(new HitArea { ClickableWhen = () => !tapToSelect.IsLock });
        Own(taps.Stream.Where(IsMeant).Subscribe(_ => Hop()));
        On = false;
    }

    /// <summary>Most of these animals are moved in every frame; one that was not still has the height of the last frame.</summary>
    protected override void LateUpdated(float seconds)
    {
        time += seconds;
        if (Object.Position != lifted)
            ground = Object.Position;
        On = time < Seconds;
        lifted = ground + new Vector2(0, On ? Height * MathF.Sin(MathF.PI * time / Seconds) : 0);
        Object.Position = lifted;
    }

    private bool IsMeant(Finger finger)
    {
        var picture = Object.Get<Picture>();
        return picture.IsSeen
            && !tapToSelect.IsLock
            && touchSelect.Find(finger) == null
            && picture.Covers(Object.FromWorld(touchSelect.Camera.WindowToWorld(finger.Position)));
    }

    private void Hop()
    {
        soundPlayer.PlayOneShotEffect(sound);
        if (actor != null)
        {
            actor.Joy();
            return;
        }
        time = 0;
        ground = lifted = Object.Position;
        On = true;
    }
}
