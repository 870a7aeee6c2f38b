/*
 * A press on the ground moves one reused picture there and lets it grow and brighten; a release
 * fades it out. Each accepted press starts from the blank state that Hide sets, and events of the
 * editor and the two shops return to it at once. The tweens run in real time, so a pause of game
 * time does not hold them.
 */
using System.Numerics;
using Brambleway;
using Engine;

namespace Vesk.Touch;

/// <summary>Shows an expanding ring on the ground at each press.</summary>
public sealed class TouchCursor : Component
{
    private const float FadeSeconds = .8f;

    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly Shop.OpenSubject shopOpenSubject = null!;
    [Inject] private readonly CostumeShop.OpenSubject costumeShopOpenSubject = null!;

    private Picture sprite = null!;

    protected override void Created()
    {
        sprite = Object.Get<Picture>();
        Object.Scale = Vector2.Zero;
        Own(fingers.Pressed.Subscribe(OnFingerDown));
        Own(fingers.Released.Subscribe(_ => FadeOut()));
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => Hide()));
        Own(shopOpenSubject.Stream.Subscribe(_ => Hide()));
        Own(costumeShopOpenSubject.Stream.Subscribe(_ => Hide()));
    }

    private void OnFingerDown(Finger finger)
    {
        if (finger.IsOverInterface || touchController.IsParkCovered || subScene.Current != SubScene.Scene.World)
            return;
        // Stops an earlier fade, whose end would otherwise switch the picture off during this
        // press.
        Hide();
        sprite.On = true;
        Object.WorldPosition = mainCamera.Camera.WindowToWorld(finger.Position);
        Object.ScaleTo(1, .2f).InRealTime();
        sprite.FadeTo(1, .4f).InRealTime();
    }

    private void FadeOut()
    {
        // Releases also arrive for presses that OnFingerDown turned away.
        if (!sprite.On)
            return;
        // The growth is a tween of Object and runs on, so a tap of .1 seconds still reaches full
        // size.
        sprite.StopTweens();
        sprite.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => sprite.On = false);
    }

    private void Hide()
    {
        Object.StopTweens();
        sprite.StopTweens();
        Object.Scale = Vector2.Zero;
        sprite.Alpha = 0;
    }
}
