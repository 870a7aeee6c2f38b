using System.Numerics;
using Engine;
using SkiaSharp;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// A copy of the selected piece in a free place beside it, a little paler and with a white rim. A tap continues the row up to here.
/// </summary>
public sealed class PlaceGhost(GhostPicture sprite, int order) : Clickable
{
    /// <summary>Over the faded furniture, below the selected piece.</summary>
    public const int StandingOrder = 9900;

    /// <summary>On the ground, below everything that stands on it.</summary>
    public const int FloorOrder = 400;

    /// <summary>Separates ghosts that overlap, so that the one drawn in front also takes the tap.</summary>
    private const float DepthOfRow = .001f;

    /// <summary>Opaque: a translucent fence would show the next one behind it, and a translucent floor the outline below it.</summary>
    private static readonly Look Pale = PaleBy(85);

    /// <summary>Between these it swings.</summary>
    private const float LeastPale = 45, MostPale = 140;

    private Outline outline = null!;
    private Vector2 place;

    /// <summary>The middle of its ground, from its place.</summary>
    private Vector2 middle;

    /// <summary>The step from one piece of the row to the next, in isometric cells.</summary>
    public Vector2Int Way { get; private set; }

    /// <summary>0 beside the selected piece.</summary>
    public int Index { get; private set; }

    public int Order
    {
        set
        {
            sprite.Order = value;
            outline.OwnOrder = value - 1;
        }
    }

    private GhostPicture Picture => sprite;

    /// <summary>The ghost before it in the row is null beside the selected piece.</summary>
    public void Show(Editable from, PlaceGhost? before, Sprite? look, Vector2Int way, int index, Vector2 position)
    {
        Way = way;
        Index = index;
        Object.Active = true;

        // The squeeze of the click that brought it here.
        Object.StopTweens();
        Object.WorldPosition = place = position;
        middle = Isometric.PositionOf(from.FootprintAt(default).Middle);
        Copy(from, sprite);
        sprite.Sprite = look;
        sprite.Before = before?.Picture ?? from.TouchSelectableSpriteRenderer;
        before?.Picture.After = sprite;
        sprite.After = null;
        sprite.Object.Depth = position.Y * DepthOfRow;
    }

    /// <summary>Shows a piece on the ground, though the piece itself may be lifted.</summary>
    public static void Copy(Editable from, Picture to)
    {
        var shown = from.TouchSelectableSpriteRenderer;
        to.Sprite = shown.Sprite;
        var lift = from.Object.TryGet<ItemSprites>()?.Lift ?? 0;
        to.Object.Position = from.Object.FromWorld(shown.Object.WorldPosition) - new Vector2(0, lift);
    }

    /// <summary>Marks a picture as a copy that a click would lay. Returns its white outline.</summary>
    public static Outline MakePale(Picture sprite)
    {
        sprite.Look = Pale;
        var outline = Outline.Around(sprite);
        outline.Width = .04f;
        return outline;
    }

    public void Hide() => Object.Active = false;

    /// <summary>
    /// All ghosts pulse together, each around its middle. The swing goes from 0 to 1 and back. One that a click would lay now looks like a
    /// real one.
    /// </summary>
    public void Pulse(float swing, float scale, bool isOffered)
    {
        sprite.Look = isOffered ? default : PaleBy((byte)float.Lerp(MostPale, LeastPale, swing));
        Object.Scale = new(scale);
        Object.WorldPosition = place + middle * (1 - scale);
    }

    private static Look PaleBy(byte white) => Look.SilhouetteOf(SKColors.White.WithAlpha(white));

    protected override void Created()
    {
        base.Created();
        outline = MakePale(sprite);
        Order = order;
    }
}
