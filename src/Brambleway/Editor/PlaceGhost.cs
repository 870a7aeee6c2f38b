using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// A pale copy of the selected piece in a free place beside it. A tap continues the row up to here. A floor may have a dashed edge, since
/// faded furniture stands over it.
/// </summary>
public sealed class PlaceGhost(Picture sprite, int order, Line? edge = null) : Clickable
{
    /// <summary>Over the faded furniture, below the selected piece.</summary>
    public const int StandingOrder = 9900;

    /// <summary>On the ground, below everything that stands on it.</summary>
    public const int FloorOrder = 400;

    /// <summary>Separates ghosts that overlap, so that the one drawn in front also takes the tap.</summary>
    private const float DepthOfRow = .001f;

    /// <summary>Pale but opaque: where ghosts overlap, a translucent one would show the next behind it.</summary>
    private readonly Look pale = Look.SilhouetteOf(SKColors.White.WithAlpha(edge == null ? (byte)140 : (byte)40));

    /// <summary>The step from one piece of the row to the next, in isometric cells.</summary>
    public Vector2Int Way { get; private set; }

    /// <summary>0 beside the selected piece.</summary>
    public int Index { get; private set; }

    /// <summary>Whether a click would lay it now: it is shown in its own colours.</summary>
    public bool IsOffered { set => sprite.Look = value ? default : pale; }

    public void Show(Editable from, Vector2Int way, int index, Vector2 position)
    {
        (Way, Index) = (way, index);
        Object.Active = true;
        Object.WorldPosition = position;
        Copy(from, sprite);
        sprite.Object.Depth = position.Y * DepthOfRow;
    }

    /// <summary>The dashed edge of a tile.</summary>
    public static Line EdgeOfTile() => new(Isometric.EdgeOf(Isometric.FootprintAt(default, new(Tile.Side, Tile.Side))))
    {
        Order = FloorOrder + 1,
        Width = .07f,
        Dash = new(.22f, .14f),
        Tint = Theme.Normal.Shade(.18f),
    };

    /// <summary>Shows a piece on the ground, though the piece itself may be lifted.</summary>
    public static void Copy(Editable from, Picture to)
    {
        var shown = from.TouchSelectableSpriteRenderer;
        to.Sprite = shown.Sprite;
        var lift = from.Object.TryGet<ItemSprites>()?.Lift ?? 0;
        to.Object.Position = from.Object.FromWorld(shown.Object.WorldPosition) - new Vector2(0, lift);
    }

    public void Hide() => Object.Active = false;

    /// <summary>All ghosts pulse together.</summary>
    public void Pulse(float scale) => Object.Scale = new(scale);

    protected override void Created()
    {
        base.Created();
        sprite.Order = order;
        sprite.Look = pale;
        if (edge != null)
            return;
        var outline = Outline.Around(sprite);
        outline.OwnOrder = order - 1;
        outline.Width = .035f;
    }
}
