/*
 * Gives each listed picture its Gen sprite in OnGen and its Clear sprite in OnClear; a null sprite
 * is assigned like any other, so each entry needs both looks chosen on purpose.
 */
using Engine;

namespace Brambleway;

/// <summary>A zone whose surroundings look different while its animal is there.</summary>
public sealed class SpriteSwitchableWildlifeZone(params SpriteSwitchableWildlifeZone.Switchable[] switchables) : WildlifeZone
{
    protected override void OnGen()
    {
        foreach (var switchable in switchables)
            switchable.Target.Sprite = switchable.Gen;
    }

    protected override void OnClear()
    {
        foreach (var switchable in switchables)
            switchable.Target.Sprite = switchable.Clear;
    }

    public readonly record struct Switchable(Picture Target, Sprite? Clear, Sprite? Gen);
}
