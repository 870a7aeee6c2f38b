using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// A copy of the selected piece in a free place beside it, a little paler and with a white rim. A tap continues the row up to here.
/// </summary>
public sealed class PlaceGhost(GhostPicture sprite, int order, Line? edge = null) : Clickable
{
    /// <summary>Over the faded furniture, below the selected piece.</summary>
    public const int StandingOrder = 9900;

    /// <summary>On the ground, below everything that stands on it.</summary>
    public const int FloorOrder = 400;

    /// <summary>Separates ghosts that overlap, so that the one drawn in front also takes the tap.</summary>
    private const float DepthOfRow = .001f;

    private const float TileOpacity = .65f;

    /// <summary>Fences are opaque: where translucent ones overlap, the next would show behind them.</summary>
    private static readonly Look Pale = Look.SilhouetteOf(SKColors.White.WithAlpha(85));

    private Outline? outline;

    /// <summary>The step from one piece of the row to the next, in isometric cells.</summary>
    public Vector2Int Way { get; private set; }

    /// <summary>0 beside the selected piece.</summary>
    public int Index { get; private set; }

    public int Order
    {
        set
        {
            sprite.Order = value;
            outline?.OwnOrder = value - 1;
        }
    }

    /// <summary>Whether a click would lay it now: it looks like a real one.</summary>
    public bool IsOffered
    {
        set
        {
            if (edge != null)
                sprite.Alpha = value ? 1 : TileOpacity;
            else
                sprite.Look = value ? default : Pale;
        }
    }

    public void Show(Editable from, Vector2Int way, int index, Vector2 position)
    {
        Way = way;
        Index = index;
        Object.Active = true;
        Object.WorldPosition = position;
        Copy(from, sprite);
        sprite.Piece = from.TouchSelectableSpriteRenderer;
        sprite.Object.Depth = position.Y * DepthOfRow;
    }

    /// <summary>The rim of a tile.</summary>
    public static Line EdgeOfTile() => new(Isometric.EdgeOf(Isometric.FootprintAt(default, new(Tile.Side, Tile.Side))))
    {
        Order = FloorOrder + 1,
        Width = .08f,
        Tint = SKColors.White,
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
        IsOffered = false;
        if (edge == null)
        {
            outline = Outline.Around(sprite);
            outline.Width = .04f;
        }
        Order = order;
    }
}
