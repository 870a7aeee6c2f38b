namespace Engine;

/// <summary>Is not seen itself: renderers of the same sorting group show only inside its picture, or only outside.</summary>
public sealed class Mask(Sprite sprite) : Renderer
{
    public override Area Extent => sprite.Extent;

    internal override bool IsSized => sprite.IsPainted;

    protected internal override void Draw(Painter painter) => painter.Draw(sprite, Tint);
}
