using Brambleway;
using Engine;

namespace Tour;

/// <summary>Every costume alone and on the figure of the costume shop.</summary>
public sealed class CostumeDisplayStops : Stops
{
    public override string Name => "costume-sheet";

    protected override void Visit()
    {
        var catalog = new CostumeScriptableDictionary();
        Show("alone", costume => CostumePictures.Alone(costume));
        Show("figures", CostumePictures.OnFigure);

        void Show(string name, Func<CostumeScriptableDictionary.Value, Photo> picture)
        {
            var tiles = catalog.KeysToList().Select(id => new Layers { Height = 160, Children = [picture(catalog.Get(id))] });
            Play.Show(new Fill("Ground", Theme.Normal), new Table("Costumes", 7) { Gap = Gaps.S, Children = [.. tiles] });
            Play.Wait(seconds: .2);
            Photograph(name);
        }
    }
}
