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

    /// <summary>The tapped point if it is free, else the nearest free one, else the one with the most room.</summary>
    public Vector2 Find(Vector2 tapped, ToppingPiece piece, Cream cream)
    {
        var halfWidth = piece.HalfWidth / 100;
        var best = cream.KeepOn(tapped, halfWidth);
        var room = RoomAt(best, piece);
        for (var i = 0; i < Rings * Directions && room < 0; i++)
        {
            var (ring, direction) = Math.DivRem(i, Directions);
            var (sin, cos) = MathF.SinCos((direction + ring * .5f) * MathF.Tau / Directions);
            var spot = cream.KeepOn(tapped + new Vector2(cos, sin) * FurthestMove * (ring + 1) / Rings, halfWidth);
            if (RoomAt(spot, piece) is var spotRoom && spotRoom > room)
            {
                best = spot;
                room = spotRoom;
            }
        }
        return best;
    }

    public void Take(Vector2 spot, ToppingPiece piece) => taken.Add((MiddleOf(piece, spot), piece.Radius / 100));

    private static Vector2 MiddleOf(ToppingPiece piece, Vector2 spot) => spot + new Vector2(0, piece.Pivot * piece.Size / 100);

    /// <summary>The gap to the nearest piece, negative if one hides the other.</summary>
    private float RoomAt(Vector2 spot, ToppingPiece piece)
    {
        var middle = MiddleOf(piece, spot);
        var radius = piece.Radius / 100;
        var room = float.MaxValue;
        foreach (var (other, otherRadius) in taken)
            room = MathF.Min(room, Vector2.Distance(middle, other) - Apart * (radius + otherRadius));
        return room;
    }
}
