using Engine;

namespace Brambleway;

/// <summary>Shrinks its button a little while a finger is on it.</summary>
public sealed class ShrinksWhilePressed : Component
{
    private const float PressedScale = .92f;
    private const float Seconds = .05f;

    protected override void Created()
    {
        var area = Object.Get<HitArea>();
        Own(area.Pressed.Subscribe(_ => ScaleTo(PressedScale)));
        Own(area.Released.Subscribe(_ => ScaleTo(1)));
    }

    private void ScaleTo(float scale) => Object.ScaleTo(scale, Seconds).By(Easing.Linear).InRealTime();
}
