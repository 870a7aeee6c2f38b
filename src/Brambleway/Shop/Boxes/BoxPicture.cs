using Art;
using Engine;

namespace Brambleway;

/// <summary>A box on a shop card, in front of turning rays.</summary>
public static class BoxPicture
{
    public static Layers Of(ParcelStyle style, float size) => Of($"Parcel {style.Name}", pen => Parcels.Closed(pen, style), size);

    public static Layers Of(string look, Action<Pen> sign, float size) => new("Box")
    {
        Children =
        [
            new Layers("Light") { Inset = 6, Clips = true, Children = [new Rays(Theme.Paper, size * 1.7f)] },
            new Icon(look, sign) { Inset = 10, Components = [new Pulse(.025f)] },
        ],
    };
}
