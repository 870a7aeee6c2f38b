using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Draws a puppet from one sprite for each of its pieces.</summary>
internal sealed class PuppetSprites(LivePuppet live, SpriteCache spriteCache, Layer layer, float detail, float spriteUnit = 1)
{
    /// <summary>Larger animals of the world are never seen from afar, and need no half-size copies.</summary>
    private const float LargeDetail = 1.5f;

    private Loaded? shown;
    private Loaded? next;

    /// <summary>Whether its current look can be shown whole.</summary>
    public bool IsPainted => (next ?? shown) is { } wanted && wanted.Puppet == live.Puppet
        && Array.TrueForAll(wanted.Sprites, static sprite => sprite.IsPainted || sprite.HasFailed);

    /// <summary>Requests the sprites of its current look, unless that has been done.</summary>
    public void Prepare()
    {
        var puppet = live.Puppet;
        if ((next ?? shown)?.Puppet == puppet)
            return;
        if (shown != null && !ReferenceEquals(shown.Puppet.Breed, puppet.Breed))
            shown = null;
        next = new(puppet, Load(puppet), new Matrix3x2[puppet.Pieces.Count]);
    }

    /// <summary>Goes on with what another one shows, until its own puppet is painted.</summary>
    public void Follow(PuppetSprites other) => shown = other.shown;

    /// <summary>Shows nothing until the current puppet is painted.</summary>
    public void Reset()
    {
        shown = null;
        next = null;
    }

    /// <summary>
    /// The previous puppet of the same breed stays until every piece of a new one is painted. A faded animal is drawn as one picture.
    /// </summary>
    public void Draw(Painter painter, AnimalPart part, Vector2 origin, float unit, SKColor tint, Look look)
    {
        Prepare();
        if (next != null && RequestMissing(next.Sprites) == 0)
        {
            shown = next;
            next = null;
        }
        if (shown is not var (puppet, sprites, places))
            return;
        puppet.Arrange(live.Motion, places);
        if (HasLostSprites(sprites, places))
        {
            Reset();
            return;
        }
        if (tint.Alpha == 255 && painter.Opacity == 1)
        {
            DrawPieces(painter, part, origin, unit, tint, look);
            return;
        }
        var reach = LivePuppet.AreaOf(Puppet.Reach, unit);
        var area = new Area(origin.X + reach.Left, origin.Y + reach.Bottom, origin.X + reach.Right, origin.Y + reach.Top);
        var opacity = painter.BeginFaded(area, tint.Alpha);
        DrawPieces(painter, part, origin, unit, tint.WithAlpha(255), look);
        painter.EndFaded(opacity);
    }

    private void DrawPieces(Painter painter, AnimalPart part, Vector2 origin, float unit, SKColor tint, Look look)
    {
        var (puppet, sprites, places) = shown!;
        var space = painter.Space;
        var fromSprite = Matrix3x2.CreateScale(1 / (spriteUnit * detail), -1 / (spriteUnit * detail));
        var toWindow = new Matrix3x2(unit, 0, 0, -unit, origin.X, origin.Y) * space;
        var (start, end) = part switch
        {
            AnimalPart.Behind => (0, puppet.FrontStart),
            AnimalPart.Front => (puppet.FrontStart, puppet.GripStart),
            AnimalPart.Grip => (puppet.GripStart, sprites.Length),
            AnimalPart.WithoutShadow => (1, puppet.GripStart),
            _ => (0, puppet.GripStart),
        };
        for (var i = start; i < end; i++)
        {
            if (places[i] == default || (painter.Silhouette.Alpha > 0 && puppet.Pieces[i].IsLoose))
                continue;
            painter.Space = fromSprite * places[i] * toWindow;
            // Letters and notes stay readable on a mirrored animal. The window's y runs downwards, so unmirrored is negative.
            if (puppet.Pieces[i].IsSymbol && painter.Space.GetDeterminant() > 0)
                painter.Space = Matrix3x2.CreateScale(-1, 1) * painter.Space;
            painter.Draw(sprites[i], tint, look);
        }
        painter.Space = space;
    }

    /// <summary>The cache frees pages that were not drawn for long; an animal must not come back piece by piece.</summary>
    private static bool HasLostSprites(Sprite[] sprites, Matrix3x2[] places)
    {
        for (var i = 0; i < sprites.Length; i++)
        {
            if (places[i] != default && sprites[i] is { IsPainted: false, HasFailed: false })
                return true;
        }
        return false;
    }

    /// <summary>Asks again, since a hidden window's animal is painted early and may be freed before it is first shown.</summary>
    private int RequestMissing(Sprite[] sprites)
    {
        var missing = 0;
        foreach (var sprite in sprites)
        {
            if (sprite.IsPainted || sprite.HasFailed)
                continue;
            spriteCache.Request(sprite);
            missing++;
        }
        return missing;
    }

    private Sprite[] Load(Puppet puppet) => [.. puppet.Pieces.Select(Load)];

    private Sprite Load(Piece piece)
    {
        var album = layer == Layer.World && detail > LargeDetail ? "Large animals" : "";
        var share = detail;
        var sprite = spriteCache.Get(
            $"Animal/{layer}/{detail}/{piece.Key}", scale => piece.Render(scale * share), spriteUnit, layer, storage: new() { Album = album });
        spriteCache.Request(sprite);
        return sprite;
    }

    private sealed record Loaded(Puppet Puppet, Sprite[] Sprites, Matrix3x2[] Places);
}
