/*
 * Adds photo mode to the play scene, with one Watermark shared by Stations and ScreenCapture, so
 * that the window signs and frames the one in the scene.
 */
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

    /// <summary>
    /// ScreenCapture injects its hud by this name, so both strings must agree.
    /// </summary>
    public override void Bind(PlayBindings play) => play.Place("Hud");
}
