/*
 * Loops four sprites of one animal in real time, so it keeps moving while game time is held.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>An animal that trots on the spot while the player waits.</summary>
public sealed class Walker : Image
{
    private const float Step = 1 / 8f;
    private const float AnimalSize = 1.6f;

    public Walker(SpriteCache spriteCache)
        : base("Walker")
    {
        // Four frames of an eighth of a second make a loop of half a second.
        var walk = new Animation(4 * Step) { Loops = true, Tracks = [Track.Sprites("", Frames(spriteCache))] };
        Add(new Animator(("Walk", walk)) { IsInRealTime = true });
    }

    /// <summary>
    /// Step 0 comes twice under one name, so three pictures serve four frames.
    /// </summary>
    private static (float At, Sprite? Sprite)[] Frames(SpriteCache spriteCache) =>
    [
        .. new[] { 0, 1, 0, -1 }.Select((step, i) => (i * Step, (Sprite?)spriteCache.Get(
            $"Walker {step}",
            scale => Walk(step).Render(scale * AnimalSize)))),
    ];

    private static Animal Walk(int step) =>
        new(Breeds.Get("PomPom"), Pose.Stand, Motion: new(Step: step, Wag: step * 12, Breath: step * step));
}
