using Engine;

namespace Brambleway;

/// <summary>Fills a picture of any size with children that are composed for this one: they are scaled as far as they fit.</summary>
public sealed class ScaledLayers : Layers
{
    private readonly float width;
    private readonly float height;
    private readonly Layers content;

    public ScaledLayers(string name, float width, float height, params Element[] children)
        : base(name)
    {
        (this.width, this.height) = (width, height);
        Add(content = new("Content") { Pin = new(.5f, .5f), Children = [.. children] });
    }

    protected override void Resized()
    {
        var scale = MathF.Min(Width / width, Height / height);
        content.Scale = new(scale);
        content.SizeDelta = Size / scale;
    }
}
