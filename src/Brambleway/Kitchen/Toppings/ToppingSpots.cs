using System.Numerics;
using Art;

namespace Brambleway;

/// <summary>Moves a new topping off the earlier ones, so that quick taps on one point do not hide them.</summary>
public sealed class ToppingSpots
{
    /// <summary>The distance of two pieces as a share of their radii, at which neither hides the other.</summary>
    private const float Apart = .85f;

    private const float FurthestMove = 1.1f;
    private const int Rings = 5;
    private const int Directions = 12;

    private readonly List<(Vector2 Middle, float Radius)> taken = [];

    public void Clear() => taken.Clear();

    /// <summary>Takes the tapped point if it is free, else the nearest free one, else the one with the most room.</summary>
    public Vector2 Take(Vector2 tapped, ToppingPiece piece, Cream cream)
    {
        var (halfWidth, radius, rise) = (piece.HalfWidth / 100, piece.Radius / 100, new Vector2(0, piece.Pivot * piece.Size / 100));
        var best = cream.KeepOn(tapped, halfWidth);
        var room = RoomAt(best + rise, radius);
        for (var i = 0; i < Rings * Directions && room < 0; i++)
        {
            var (ring, direction) = Math.DivRem(i, Directions);
            var (sin, cos) = MathF.SinCos((direction + ring * .5f) * MathF.Tau / Directions);
            var spot = cream.KeepOn(tapped + new Vector2(cos, sin) * FurthestMove * (ring + 1) / Rings, halfWidth);
            if (RoomAt(spot + rise, radius) is var spotRoom && spotRoom > room)
                (best, room) = (spot, spotRoom);
        }
        taken.Add((best + rise, radius));
        return best;
    }

    /// <summary>The gap to the nearest piece, negative if one hides the other.</summary>
    private float RoomAt(Vector2 middle, float radius)
    {
        var room = float.MaxValue;
        foreach (var (other, otherRadius) in taken)
            room = MathF.Min(room, Vector2.Distance(middle, other) - Apart * (radius + otherRadius));
        return room;
    }
}
