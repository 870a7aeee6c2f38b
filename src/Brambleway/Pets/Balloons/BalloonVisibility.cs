/*
 * Combines a flag kept by two screen capture streams with the current sub-scene, which is looked
 * up at each read. TapBalloon reads the result when it is shown and again in its updates, so
 * hidden balloons return by themselves.
 */
using Engine;
using Vesk.Engage;

namespace Brambleway;

/// <summary>Reports when tappable balloons are hidden: in the editor and in photo mode.</summary>
public sealed class BalloonVisibility : Component
{
    [Inject] private readonly ScreenCapture.ShowSubject screenCaptureShowSubject = null!;
    [Inject] private readonly ScreenCapture.HideSubject screenCaptureHideSubject = null!;
    [Inject] private readonly SubScene subScene = null!;

    private bool isPhotoMode;

    public bool IsHidden => isPhotoMode || subScene.Current == SubScene.Scene.BaseEditor;

    protected override void Created()
    {
        Own(screenCaptureShowSubject.Stream.Subscribe(_ => isPhotoMode = true));
        Own(screenCaptureHideSubject.Stream.Subscribe(_ => isPhotoMode = false));
    }
}
