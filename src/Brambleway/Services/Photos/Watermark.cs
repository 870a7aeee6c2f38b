using Engine;

namespace Brambleway;

/// <summary>The game's title and logo on a photo. They have their own camera, so that a photo can leave out the interface.</summary>
public sealed class Watermark : SceneObject
{
    private readonly Layers frame;

    public Watermark()
        : base(nameof(Watermark))
    {
        var title = SplashView.Title();
        (title.Name, title.Pin, title.Scale) = ("WatermarkTitle", new(.5f, 1, 0, -Gaps.M), new(.56f));
        var logo = new Icon(PhotoFrames.Logo, 150) { Name = "WatermarkLogo", Pin = new(1, 0, -Gaps.L, Gaps.L), Rotation = 10 };
        frame = new("Frame") { Children = [title, logo] };

        var camera = new Camera(Layer.Watermark) { Order = 5 };
        (Layer, Active) = (Layer.Watermark, false);
        Add(camera);
        Add(new Layers("Sheet") { Components = [new Canvas(camera, PlayScene.ScreenWidth)], Children = [frame] });
    }

    /// <summary>Keeps title and logo between the two panels of these heights.</summary>
    public void Frame(float top, float bottom) => frame.Inset = new(0, bottom, 0, top);
}
