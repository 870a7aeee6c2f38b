/*
 * Runs an endless show of four fireworks in front of the topmost open overlay's dimmer. Play moves
 * this object into that overlay, activates the container and starts a routine that fires the
 * fireworks in turn. Stop ends the routine, darkens each firework, hides the container and returns
 * the object to the parent remembered in Created.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Animation;

/// <summary>Plays fireworks one after another until stopped. They are drawn between the open overlay and its dimmer.</summary>
public sealed class Fireworks : Component
{
    private const float LeastRest = .25f;
    private const float MostRest = .6f;

    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly Random random = null!;

    private readonly Layers container = new("Container")
    {
        Children =
        [
            Firework.Build(Tone.Hex("FF5C93"), -330, 590, size: 400),
            Firework.Build(Tone.Hex("35A7F5"), 330, 620, size: 420),
            Firework.Build(Tone.Hex("FF9A26"), -330, 330, size: 330),
            Firework.Build(Tone.Hex("A470F2"), 340, 350, size: 340),
        ],
    };

    private SceneObject home = null!;
    private Firework[] fireworks = [];
    private Routine? playFireworks;

    public Element Build() => new Layers("Fireworks") { Components = [this], Children = [container] };

    public void Play()
    {
        // With no overlay open, the show plays wherever the object hangs now.
        if (overlays.Showing is [.., var top])
        {
            Object.MoveTo(top.Object);
            Object.SiblingIndex = 1;
        }
        container.Active = true;
        StartRoutine(ref playFireworks, PlayFireworks());
    }

    public void Stop()
    {
        playFireworks?.Stop();
        foreach (var firework in fireworks)
            firework.Stop();
        container.Active = false;
        // Leaves the overlay again, so that the fireworks do not stay among its children after the
        // show.
        Object.MoveTo(home);
    }

    protected override void Created()
    {
        home = Object.Parent!;
        fireworks = [.. container.GetBelow<Firework>()];
    }

    protected override void FirstFrame() => container.Active = false;

    private IEnumerable<Wait> PlayFireworks()
    {
        // The index wraps around, so the fourth firework, index 3, is followed by index 0.
        for (var index = 0; ; index = (index + 1) % fireworks.Length)
        {
            // The rest lies between .25 and .6 seconds; a random .5 gives .425. A burst lasts 1.2
            // seconds, so neighbours overlap.
            yield return Wait.RealSeconds(LeastRest + (MostRest - LeastRest) * random.NextSingle());
            fireworks[index].Play();
        }
    }
}
