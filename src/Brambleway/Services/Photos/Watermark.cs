using Engine;

namespace Brambleway;

/// <summary>The game's logo in the corner of a photo. It has its own camera, so that a photo can leave out the interface.</summary>
public sealed class Watermark : SceneObject
{
    private readonly Layers frame;

    public Watermark()
        : base(nameof(Watermark))
    {
        var logo = new Layers("WatermarkLogo")
        {
            Pin = new(0, 1, 56, -52),
            Width = 1080,
            Height = 420,
            Scale = new(.34f),
            Children = [SplashView.Garland(), SplashView.Title()],
        };
        frame = new("Frame") { Children = [logo] };

        var camera = new Camera(Layer.Watermark) { Order = 5 };
        (Layer, Active) = (Layer.Watermark, false);
        Add(camera);
        Add(new Layers("Sheet") { Components = [new Canvas(camera, PlayScene.ScreenWidth)], Children = [frame] });
    }

    /// <summary>Keeps the logo between the two panels of these heights.</summary>
    public void Frame(float top, float bottom) => frame.Inset = new(0, bottom, 0, top);
}
