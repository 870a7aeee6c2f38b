using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows under the mouse where a click would lay the floor or the fence in the hand.</summary>
public sealed class SpotPreview : Component
{
    /// <summary>Over the faded furniture and the ghosts of a row.</summary>
    private const int FenceOrder = 9950;

    /// <summary>Over all that is laid, below the floor in the hand, whose edge its outline would cover.</summary>
    private const int FloorOrder = -2000;

    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly PressRules pressRules = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Isometric isometric = null!;

    private readonly Picture picture = new() { On = false };
    private (Editable? Piece, Sprite? Look, Vector2Int? Place, Vector2 Pointer, Vector2 View) before;

    public static SceneObject Build()
    {
        var preview = new SpotPreview();
        return new(nameof(SpotPreview)) { Components = [preview], Children = [new("Sprite") { Components = [preview.picture] }] };
    }

    protected override void Created() => PlaceGhost.MakePale(picture);

    protected override void Updated(float seconds)
    {
        var piece = Stage.Input.Down.Count == 0 && selectSubject.InHand() is { } held and (TileGameObject or FenceGameObject) ? held : null;
        var now = (piece, piece?.TouchSelectableSpriteRenderer.Sprite, piece?.TranslatorWorldCellIndex, Stage.Input.Pointer, mainCamera.Object.Position);
        if (now == before)
            return;
        before = now;
        picture.On = piece != null && ShowAt(piece, Stage.Input.Pointer);
    }

    /// <summary>False where a click does something else, or nothing.</summary>
    private bool ShowAt(Editable piece, Vector2 pixel)
    {
        if (Stage.Input.IsOverInterface(pixel) || pressRules.At(pixel) is not { Click: Press.Clicking.Lays, Copy: null })
            return false;
        if (SpotFinder.Find(piece, mainCamera.Camera.WindowToWorld(pixel)) is not { } spot)
            return false;
        var cell = isometric.ConvertToWorldCell(spot);
        if (cell == piece.TranslatorWorldCellIndex)
            return false;
        Object.WorldPosition = isometric.GetWorldCellPosition(cell);
        picture.Order = piece is TileGameObject ? FloorOrder : FenceOrder;
        PlaceGhost.Copy(piece, picture);
        if (piece is TileGameObject tile)
            picture.Sprite = tile.SingleAt(spot);
        return true;
    }
}
