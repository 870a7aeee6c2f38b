using System.Numerics;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Squashes a child, or the object itself, when its object's button is clicked.</summary>
public sealed class PressSquash(string? child = null, float strength = .05f) : Component
{
    protected override void Created()
    {
        var target = child == null ? Object : Object.Find(child);
        Object.Get<GOButton>().OnClick += _ => target.Punch(new Vector2(strength, -strength), .35f, swings: 2);
    }
}
