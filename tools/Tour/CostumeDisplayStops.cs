/*
 * Photographs the whole costume catalog twice as a table of seven columns, first each costume
 * alone and then on a figure. Visit hands the local Show a picture name and a drawing function.
 * Show makes one tile for each catalog key, puts the table on screen and waits for it to settle
 * before the photograph.
 */
using Art;
using Brambleway;
using Engine;

namespace Tour;

/// <summary>Every costume alone and worn, as the costume shop shows it.</summary>
public sealed class CostumeDisplayStops : Stops
{
    public override string Name => "costume-sheet";

    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        var catalog = new CostumeScriptableDictionary();
        Show("alone", costume => CostumePictures.Alone(costume, size: 132));
        Show("figures", costume => CostumePictures.OnFigure(costume, size: 140));

        void Show(string name, Func<CostumeScriptableDictionary.Value, Photo> picture)
        {
            var tiles = catalog.KeysToList().Select(catalog.Get).Select(costume => Tile(costume.Grade, picture(costume)));
            Play.Show(new Fill("Ground", Theme.Page), new Table("Costumes", 7) { Gap = 8, RowGap = 8, Pad = Gaps.M, Children = [.. tiles] });
            Play.Wait(seconds: .2);
            Photograph(name);
        }
    }

    private static Layers Tile(Grade grade, Photo picture)
    {
        // The inset is set on the picture passed in, so each tile needs a picture of its own.
        picture.Inset = 14;
        return new() { Height = 168, Children = [new Well { Color = grade.Color.Light(.45f) }, picture] };
    }
}
