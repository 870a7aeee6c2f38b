using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>The sprites and measures of one orientation of an item, shared by all items of a kind.</summary>
public sealed class ItemLook
{
    /// <summary>The length of a pixel of the drawings in the world.</summary>
    public const float Unit = Isometric.CellWidth / Art.Grid.CellWidth;

    private const float FarScale = .35f;

    private static readonly SpriteStorage AfarStorage = new() { Album = SpriteCache.SmallAlbum, Finest = FarScale };
    private static readonly SpriteStorage OutlineStorage = new() { Album = "Outlines", Finest = .7f };

    private readonly SpriteCache spriteCache;
    private readonly string key;
    private readonly Item item;

    /// <summary>The key names the drawing, for example "Furniture/Tent".</summary>
    public ItemLook(SpriteCache spriteCache, string key, Item item)
    {
        this.spriteCache = spriteCache;
        this.key = key;
        this.item = item;
        Shadow = Get("Shadow", static (recording, canvas) => recording.DrawShadow(canvas));
        Body = Get("Body", static (recording, canvas) => recording.DrawBody(canvas));
        Front = item.Front == null ? null : Get("Front", static (recording, canvas) => recording.DrawFront(canvas));
        Afar = GetAfar("Afar", item.RenderAfar);
        Frames = [.. item.Frames.Select((_, i) => Get($"Frame{i}", (recording, canvas) => recording.DrawFrame(canvas, i)))];
    }

    /// <summary>All pictures stand with their pivot on the <see cref="Corner"/>.</summary>
    public Sprite Shadow { get; }

    /// <summary>The same in winter, with the light that the item casts on the snow.</summary>
    public Sprite ShadowInSnow => item.LightOnSnow == 0
        ? Shadow
        : field ??= spriteCache.Get($"{key}/ShadowInSnow", item.RenderShadowInSnow, Unit, Layer.World);

    public Sprite Body { get; }

    /// <summary>One small sprite of the item with its shadow, for far views.</summary>
    public Sprite Afar { get; }

    /// <summary>The same with its snow.</summary>
    public Sprite AfarInSnow => field ??= GetAfar("AfarInSnow", item.RenderAfarInSnow);

    /// <summary>The part drawn over seated animals; null if there is none.</summary>
    public Sprite? Front { get; }

    /// <summary>Animation frames drawn over the body.</summary>
    public Sprite[] Frames { get; }

    /// <summary>Whether its <see cref="Frames"/> are not shown in winter.</summary>
    public bool IsStillInWinter => item.IsStillInWinter;

    /// <summary>Whether its <see cref="Snow"/> takes the place of the body.</summary>
    public bool IsRedrawnInWinter => item.IsRedrawnInWinter;

    /// <summary>The <see cref="Front"/> in winter.</summary>
    public Sprite? FrontInSnow => Front == null ? null : field ??= spriteCache.Get($"{key}/FrontInSnow", item.RenderFrontInSnow, Unit, Layer.World);

    /// <summary>What winter lays over the body.</summary>
    public Sprite Snow => field ??= spriteCache.Get($"{key}/Snow", item.RenderSnow, Unit, Layer.World);

    /// <summary>The edge of the body, which stays clear while the rest is faded.</summary>
    public Sprite Outline => field ??= spriteCache.Get($"{key}/Outline", item.RenderOutline, Unit, Layer.World, storage: OutlineStorage);

    public IReadOnlyList<Seat> Seats => item.Seats;

    /// <summary>The seat positions for the given number of occupants.</summary>
    public IReadOnlyList<Seat> SeatsFor(int numOfAttached) => item.Layouts.GetValueOrDefault(numOfAttached) ?? item.Seats;

    /// <summary>The same thing turned to its other side.</summary>
    public ItemLook OtherSide
    {
        get => field ??= new(spriteCache, $"{key}/Flipped", item.Flip()) { OtherSide = this };
        private init;
    }

    /// <summary>The middle of the footprint, from the middle of its front cell.</summary>
    public Vector2 Middle => Isometric.PositionOf(new Vector2(item.Depth - 1, item.Width - 1) / 2);

    /// <summary>The back corner of the footprint, from its middle.</summary>
    public Vector2 Corner => Isometric.PositionOf(new Vector2(item.Depth, item.Width) / 2);

    /// <summary>The left and right corners of the footprint, from its middle: the ends of its sorting line.</summary>
    public (Vector2 Left, Vector2 Right) Line => (
        Isometric.PositionOf(new Vector2(-item.Depth, item.Width) / 2),
        Isometric.PositionOf(new Vector2(item.Depth, -item.Width) / 2));

    /// <summary>Requests the sprites of the close view.</summary>
    public void Request(bool isWinter = false)
    {
        foreach (var sprite in (Sprite?[])[isWinter ? ShadowInSnow : Shadow, Body, isWinter ? FrontInSnow : Front, isWinter ? Snow : null, .. Frames])
        {
            if (sprite != null)
                spriteCache.Request(sprite);
        }
    }

    /// <summary>The place of a seat, from the middle of the footprint.</summary>
    public Vector2 PlaceOf(Seat seat)
    {
        var point = Art.Grid.Point(seat.At.X, seat.At.Y, seat.At.Z);
        return Corner + new Vector2(point.X, -point.Y) * Unit;
    }

    private Sprite GetAfar(string layer, DrawPicture draw) => spriteCache.Get($"{key}/{layer}", draw, Unit, Layer.World, storage: AfarStorage);

    private Sprite Get(string layer, Action<Recording, SKCanvas> draw) => spriteCache.Get(
        $"{key}/{layer}",
        scale =>
        {
            using var recording = new Recording(item);
            return recording.Render(scale, canvas => draw(recording, canvas));
        },
        Unit,
        Layer.World);
}
