using Art;
using Engine;

namespace Brambleway;

/// <summary>A piece of furniture on a card. In landscape, it leaves the corners free in which the card shows something else.</summary>
public sealed class FurniturePicture : Drawing
{
    public FurniturePicture(FurnitureScriptableDictionary.Value piece, TakenCorners taken)
        : base(LookOf(piece, default), Paint(piece.Drawing, default)) => Add(new Fit(piece, taken));

    private static string LookOf(FurnitureScriptableDictionary.Value piece, TakenCorners taken) => $"Piece {piece.Key} {taken}";

    /// <summary>Static, since the cache keeps the drawing.</summary>
    private static PaintSurface Paint(Item piece, TakenCorners taken) =>
        (pen, box) => Diorama.Draw(pen, box, piece, top: 8, foot: 22, taken);

    private sealed class Fit(FurnitureScriptableDictionary.Value piece, TakenCorners taken) : Component
    {
        protected override void Created() => FitToWindow(() =>
        {
            var corners = Stage.View.IsLandscape ? taken : default;
            ((FurniturePicture)Object).Change(LookOf(piece, corners), Paint(piece.Drawing, corners));
        });
    }
}
