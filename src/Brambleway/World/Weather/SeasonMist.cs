using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>White billows that drift over the whole view while the season changes below them.</summary>
public sealed class SeasonMist : Renderer
{
    /// <summary>Over all that stands in the park, below the balloons of the animals.</summary>
    private const int MistOrder = 10_950;

    /// <summary>In cells of the usual view.</summary>
    private const float Wind = 3;

    private static readonly Mist Mist = new(Land.Unit);

    [Inject] private readonly SnowingPlayer weather = null!;
    [Inject] private readonly MainCamera mainCamera = null!;

    private float drift;

    public override Area Extent => Area.Around(Vector2.Zero, mainCamera.Camera.Sight.Size);

    public static SceneObject Build() => new(nameof(SeasonMist)) { Components = [new SeasonMist { Order = MistOrder }] };

    /// <summary>For the graphics driver to compile ahead.</summary>
    public static void DrawSample(SKCanvas canvas) => canvas.DrawPaint(Mist.Of(.5f));

    protected override void LateUpdated(float seconds)
    {
        if (weather.Mist == 0)
            return;
        drift += Wind * seconds;
        Object.WorldPosition = mainCamera.Camera.Sight.Middle;
    }

    protected override void Draw(Painter painter)
    {
        if (weather.Mist == 0)
            return;
        var space = painter.Space;
        painter.Space = Matrix3x2.CreateTranslation(drift, 0) * Matrix3x2.CreateScale(mainCamera.Camera.Size / MainCamera.ZoomDefault) * space;
        painter.Canvas.DrawPaint(Mist.Of(weather.Mist));
        painter.Space = space;
    }
}
