namespace Engine;

/// <summary>An invisible mask: renderers of the same sorting group show only inside its sprite, or only outside.</summary>
public sealed class Mask(Sprite sprite) : Renderer
{
    public override Area Extent => sprite.Extent;

    internal override bool IsSized => sprite.IsPainted;

    protected internal override void Draw(Painter painter) => painter.Draw(sprite, Tint);
}
