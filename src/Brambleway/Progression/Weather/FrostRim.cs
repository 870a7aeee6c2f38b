using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Frost that grows in from the left and the right edge of the view while it snows.</summary>
public sealed class FrostRim(Sprite frost) : Renderer
{
    /// <summary>The size at which the sprite is painted.</summary>
    public const float Cells = 5;

    private const int PatchesPerSide = 8;
    private const float GrowSeconds = 4;

    [Inject] private readonly MainCamera mainCamera = null!;

    private float grown;

    public override Area Extent => Area.Around(Vector2.Zero, mainCamera.Camera.Sight.Size);

    protected override void Enabled() => grown = 0;

    protected override void LateUpdated(float seconds)
    {
        Object.WorldPosition = mainCamera.Camera.Sight.Middle;
        grown = MathF.Min(1, grown + seconds / GrowSeconds);
    }

    /// <summary>The patches are largest towards the corners, and every other one is upside down.</summary>
    protected override void Draw(Painter painter)
    {
        // Blurred behind a dialog it would look like fog.
        if (mainCamera.Camera.IsStill)
            return;
        var (space, sight) = (painter.Space, mainCamera.Camera.Sight);
        for (var i = 0; i < 2 * PatchesPerSide; i++)
        {
            var (side, height) = (i < PatchesPerSide ? -1 : 1, i % PatchesPerSide / (PatchesPerSide - 1f) - .5f);
            var scale = sight.Width / Cells * (.25f + 1.3f * height * height + .03f * MathF.Sin(i * 2.4f));
            painter.Space = Matrix3x2.CreateScale(-side * scale, i % 2 == 0 ? scale : -scale)
                * Matrix3x2.CreateTranslation(sight.Middle - Object.WorldPosition + new Vector2(side / 2f, height * .9f) * sight.Size)
                * space;
            painter.Draw(frost, Tint.WithAlpha((byte)(255 * grown)), default);
        }
    }
}
