using System.Numerics;

namespace Vesk.UI;

/// <summary>The same for a picture, which keeps its shape.</summary>
public sealed class ImageStretcher : WidthStretcher
{
    protected override Vector2 SizeFor(Vector2 full, float share) => full * share;
}
