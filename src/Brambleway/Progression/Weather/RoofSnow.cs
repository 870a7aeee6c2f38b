using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Snow that settles on the roof of the ice-cream stand while it snows, with a glint wherever a flake lands.</summary>
public sealed class RoofSnow(Picture snow, SceneObject glint) : Component
{
    private const float SettleSeconds = 6;
    private const float GlintSeconds = .9f;
    private const float PauseSeconds = 2.4f;

    /// <summary>The ends of the snow on the ridge, from the back corner of the stand.</summary>
    private static readonly (Vector2 Left, Vector2 Right) Ridge = (InWorld(0, .3f, 5.6f), InWorld(5, .3f, 5.6f));

    [Inject] private readonly SnowingPlayer weather = null!;
    [Inject] private readonly Random random = null!;

    private float settled;
    private float time;

    public static SceneObject Build(SpriteCache spriteCache, ItemLook stand)
    {
        var snow = new Picture(spriteCache.Get("Stands/Snow", Stands.Snow.Render, ItemLook.Unit, Layer.World))
        {
            Order = ItemTemplates.FrontOrder + 1,
            HidesAfar = true,
            Alpha = 0,
        };
        var glint = new SceneObject("Glint")
        {
            Components = [new Picture(SignSprites.InPark(spriteCache, Snowflakes.Glint)) { Order = ItemTemplates.FrontOrder + 2, HidesAfar = true }],
        };
        return new(nameof(RoofSnow)) { Position = stand.Corner, Components = [snow, new RoofSnow(snow, glint)], Children = [glint] };
    }

    protected override void Updated(float seconds)
    {
        snow.Alpha = settled = Math.Clamp(settled + (weather.IsPlaying ? seconds : -seconds) / SettleSeconds, 0, 1);
        time += seconds;
        if (time > GlintSeconds + PauseSeconds)
        {
            time = 0;
            glint.Position = Vector2.Lerp(Ridge.Left, Ridge.Right, random.NextSingle());
        }
        glint.Active = settled == 1 && time < GlintSeconds;
        glint.Scale = new(.8f * MathF.Sin(MathF.Min(1, time / GlintSeconds) * MathF.PI));
    }

    private static Vector2 InWorld(float x, float y, float z)
    {
        var point = Grid.Point(x, y, z);
        return new Vector2(point.X, -point.Y) * ItemLook.Unit;
    }
}
