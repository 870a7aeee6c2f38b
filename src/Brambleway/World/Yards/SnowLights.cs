/*
 * Hangs strings of lights over the corners of a yard in winter. Build yields four scene objects,
 * each with a picture and a component that sets or clears its sprite. Updated polls the floor and
 * the furniture on a timer, so a change on the ground shows only at the next check.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>A string of lights in the snow of a corner of the first yard. It is hidden where something would cover a part of it.</summary>
public sealed class SnowLights(Picture picture, Sprite lights, YardFloor floor, Vector2[] bends) : Component
{
    private const float CheckSeconds = .5f;

    /// <summary>The room around each bend, in cells.</summary>
    private static readonly Vector2 Room = new(.8f);

    private static readonly SpriteStorage Storage = new() { Finest = .7f };

    [Inject] private readonly FurnitureGameObjectList furniture = null!;
    [Inject] private readonly SnowingPlayer weather = null!;

    private float untilCheck;

    /// <summary>One for each corner of the yard.</summary>
    public static IEnumerable<SceneObject> Build(SpriteCache spriteCache, Yard yard, YardFloor floor, int order)
    {
        foreach (var (isRight, isLeft) in new[] { (false, false), (true, false), (false, true), (true, true) })
        {
            var picture = new Picture { Order = order, HidesAfar = true };
            var lights = spriteCache.Get(
                $"SnowLights/{isRight}/{isLeft}",
                scale => Turf.RenderLights(isRight, isLeft, scale),
                Land.Unit,
                Layer.World,
                Yard.Ground,
                Storage);
            // Places count from the back corner with the axes swapped: one at (2, 5) becomes the
            // cell (Right - 5, Top - 2).
            Vector2[] bends = [.. Turf.LightsOf(isRight, isLeft).Select(at => new Vector2(yard.Cells.Right - at.Y, yard.Cells.Top - at.X))];
            yield return new(nameof(SnowLights))
            {
                Position = floor.BackCorner,
                Components = [picture, new SnowLights(picture, lights, floor, bends)],
            };
        }
    }

    protected override void Updated(float seconds)
    {
        if (!weather.IsWinter)
        {
            picture.Sprite = null;
            // Makes the first frame of winter check at once instead of waiting out an old
            // interval.
            untilCheck = 0;
            if (weather.IsTurning)
                Stage.SpriteCache.Request(lights);
            return;
        }
        untilCheck -= seconds;
        if (untilCheck > 0)
            return;
        untilCheck = CheckSeconds;
        picture.Sprite = IsFree() ? lights : null;
    }

    private bool IsFree()
    {
        foreach (var bend in bends)
        {
            // The bend itself must lie on turf, and the room around it must hold no furniture; one
            // failing bend hides the whole string.
            if (!floor.IsTurfAt(bend) || furniture.IsTaken(Area.Around(bend, Room)))
                return false;
        }
        return true;
    }
}
