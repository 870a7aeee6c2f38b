using Engine;
using Vesk.Engage;

namespace Brambleway;

/// <summary>Photo mode.</summary>
public sealed class PhotoInstaller : PlayInstaller
{
    private readonly Watermark watermark = new();

    public override IEnumerable<SceneObject> Stations => [watermark];

    public override IEnumerable<RoundButton> Menu => [CaptureButton.Build()];

    public override IEnumerable<Element> Windows => [Place(new ScreenCapture(watermark))];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<ScreenCapture.ShowSubject>()
        .Single<ScreenCapture.HideSubject>();

    public override void Bind(PlayBindings play) => play
        .Place("Hud")
        .Single<ScreenCapture.CaptureButtonPressSubject>();
}
