/*
 * Draws contact sheets in place of single screenshots. Visit clears the park of whatever would
 * cover or move the pets, then describes each cell as a Scene and hands the lists to Sheets.
 * Sheets cuts a list into pages, and Draw puts one piece in the yard, seats its pets, frames it
 * with the camera and copies the photograph into its cell. The scenes run one after another in the
 * same park, and nextBreed carries on across them.
 */
using System.Numerics;
using Brambleway;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Touch;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>Sheets of pets on furniture: every piece both ways round, and every breed on each kind of seat.</summary>
public sealed class PetSeatStops : Stops
{
    private const int Cell = 330;
    private const int Columns = 6;
    private const int CellsOnSheet = 24;
    private const int TopLevel = 6;

    private static readonly Furniture.Id[] SeatKinds =
    [
        Furniture.Id.GreenMat, Furniture.Id.YellowCampingChair, Furniture.Id.PalmTreeHammock, Furniture.Id.HotTub, Furniture.Id.Tent,
        Furniture.Id.IndigoPillow,
    ];

    /// <summary>
    /// Filled in Visit before the first sheet; Fill divides by its length.
    /// </summary>
    private Breed[] breeds = [];
    /// <summary>
    /// Keeps counting from piece to piece, so that the pieces don't all start with the same breed.
    /// </summary>
    private int nextBreed;

    public override string Name => "pet";

    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.TutorialsDone);

        // Their balloons would cover the seats.
        Play.Get<PetHunger>().Object.Active = Play.Get<PetFurballs>().Object.Active = false;
        // Pets must neither arrive nor change seats by themselves while the sheets are made.
        Play.Get<PetAttacher>().StopAttachWaiting();
        Play.Get<PetAttacher>().StopMoveToOtherAttachable();
        Play.Get<PinchToZoom>().On = false;
        foreach (var name in new[] { "Screen/Hud", "IceCreamStand", "BasketBall", "Petals", "Butterflies", "CloudShadows" })
            Play.Find(name).Active = false;
        breeds = [.. Play.Get<BreedScriptableDictionary>().KeysToList()];
        var furnitureDic = Play.Get<FurnitureScriptableDictionary>();
        // A lookup gives an empty sequence for a missing key, so a group without pieces makes no
        // sheets and doesn't throw.
        var pieces = furnitureDic.KeysToList().Select(furnitureDic.Get).Where(piece => piece.SlotNumber > 0).ToLookup(piece => piece.OwnerPet != null);
        Sheets("seats-own", pieces[true].SelectMany(piece => BothWays(piece.Id)));
        Sheets("seats-shared", pieces[false].SelectMany(piece => BothWays(piece.Id)));
        // Six kinds of seat fill the six columns, so each breed gets a row of its own and a sheet
        // holds four breeds. Every second breed is flipped.
        Sheets("seats-breeds", breeds.SelectMany((breed, i) => SeatKinds.Select(id => new Scene(id, IsFlipped: i % 2 == 1, breed))));
        // Only pieces with several slots: here each owner sits alone, where the sheets of own
        // seats fill the piece.
        Sheets("seats-alone", pieces[true].Where(piece => piece.SlotNumber > 1)
            .SelectMany(piece => piece.OwnerPet!.Select(breed => new Scene(piece.Id, IsFlipped: false, breed))));
    }

    private static Scene[] BothWays(Furniture.Id id) => [new(id, IsFlipped: false), new(id, IsFlipped: true)];

    private void Sheets(string name, IEnumerable<Scene> scenes)
    {
        // Fifty scenes make sheets of 24, 24 and 2, numbered from 1.
        foreach (var (number, onSheet) in scenes.Chunk(CellsOnSheet).Index())
        {
            // Skipped before anything is drawn, yet the number still counts, so a sheet has the
            // same name whichever sheets are asked for.
            if (!IsWanted($"{name}-{number + 1}", out var full))
                continue;
            // Rounds the rows up: 7 scenes give (7 + 5) / 6 = 2 rows, so the sheet is 1980 by 660.
            using var sheet = SKSurface.Create(new SKImageInfo(Columns * Cell, (onSheet.Length + Columns - 1) / Columns * Cell));
            foreach (var (i, scene) in onSheet.Index())
                Draw(sheet.Canvas, SKRect.Create(i % Columns * Cell, i / Columns * Cell, Cell - 3, Cell - 3), scene);
            using var snapshot = sheet.Snapshot();
            using var png = snapshot.Encode(SKEncodedImageFormat.Png, quality: 100);
            using var file = File.Create(Path.Combine(Folder, $"{full}.png"));
            png.SaveTo(file);
            Console.Out.WriteLine(full);
        }
    }

    private void Draw(SKCanvas canvas, SKRect cell, Scene scene)
    {
        var piece = (AttachableFurnitureGameObject)Play.Get<Pools>().Spawn(scene.Id)!;
        piece.SetData(new Gardener(Play.Application).Put(scene.Id, 9, 9, scene.IsFlipped));
        if (scene.Only is { } only)
            Play.Seat(only, piece, TopLevel);
        else
            Fill(piece);
        var camera = Play.Get<MainCamera>();
        camera.Focus(piece.Object.WorldPosition);
        Play.Wait(seconds: .1);
        Play.Paint();
        Play.Wait(seconds: .6);
        // Pictures without width are left out, so they can't stretch the area that the camera has
        // to show.
        var seen = piece.Object.Find("SortingGroup").GetBelow<Picture>().Where(picture => picture.Extent.Width > 0)
            .Aggregate(Area.Nothing, (area, picture) => area.Union(picture.WorldExtent));
        camera.Focus(seen.Middle);
        // Fits the larger side, with .6 to spare, into the width of the view. A side of 3.4 gives
        // a half width of 2, and at an aspect of .5 a size of 4.
        camera.Camera.Size = (MathF.Max(seen.Width, seen.Height) + .6f) / 2 / camera.Camera.Aspect;
        using var picture = Play.Photograph();
        var middle = new Vector2(picture.Width, picture.Height) / 2;
        // Cuts a square as wide as the picture out of its middle: at 720 by 1280 it starts 280
        // from the top. This needs a picture taller than it is wide, hence the phone shape alone.
        canvas.DrawImage(picture, SKRect.Create(0, middle.Y - middle.X, picture.Width, picture.Width), cell, new SKSamplingOptions(SKFilterMode.Linear));
        piece.DropToOldBox();
    }

    /// <summary>The breeds take turns.</summary>
    private void Fill(AttachableFurnitureGameObject piece)
    {
        // Tries each breed at most once per piece, so a piece that few breeds may use keeps empty
        // slots and the loop still ends.
        for (var tries = 0; tries < breeds.Length && piece.NumOfAttached < piece.Slots.Count; tries++)
        {
            // The turn passes on even when the breed is refused, or the loop would ask the same
            // one again.
            var breed = breeds[nextBreed++ % breeds.Length];
            if (piece.IsAttachable(breed, TopLevel, Play.Get<BreedScriptableDictionary>().Get(breed).Species))
                Play.Seat(breed, piece, TopLevel);
        }
    }

    /// <summary>
    /// Without a breed in Only, the piece is filled by turns.
    /// </summary>
    private sealed record Scene(Furniture.Id Id, bool IsFlipped, Breed? Only = null);
}
