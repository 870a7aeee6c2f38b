/*
 * Shows the info pop-up for a choice of furniture, fences and tiles, then a window with their
 * elements on two shelves. One pop-up serves all pictures: a Set method fills it and returns it,
 * and Show opens, photographs and hides it before it is filled again. The phone shape takes the
 * furniture and the shelves, and the wide one adds ownership, fence, tile and languages.
 */
using Brambleway;
using Engine;
using Vesk.Localize;

namespace Tour;

/// <summary>The info pop-ups of furniture, fences and tiles.</summary>
public sealed class InfoStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        PetYard.Open(Play);
        var info = Play.Get<EditableInfoPopUp>();
        foreach (var id in (Furniture.Id[])[Furniture.Id.Tent, Furniture.Id.WoodenStool, Furniture.Id.GreenBarStool, Furniture.Id.PicnicTable, Furniture.Id.NuggetBed])
            Show($"{id}", info.SetFurniture(id));
        if (Shape == Shape.Phone)
        {
            ShowElements();
            return;
        }
        // The same tent as above, so the pictures differ by ownership alone.
        Show("unknown", info.SetFurniture(Furniture.Id.Tent, Ownership.Unknown));
        Show("locked", info.SetFurniture(Furniture.Id.Tent, Ownership.Locked));
        Show("fence", info.SetFence(Fence.Id.LongWhiteRoseBush));
        Show("tile", info.SetTile(Tile.Id.Cookie));
        foreach (var language in LanguageSelectDialog.Languages)
        {
            // The language changes before the pop-up is filled, and the picture is named after it.
            Play.Application.Get<Language>().ChangeLanguage(language);
            Show($"{language}", info.SetFurniture(Furniture.Id.ButterflyFlowerGarden));
        }
        Speak(SystemLanguage.English);
        ShowElements();
    }

    private void Show(string name, EditableInfoPopUp info)
    {
        info.Show();
        Play.Wait(seconds: .5);
        Photograph(name);
        info.Hide();
    }

    private void ShowElements()
    {
        // The two pieces are created before the elements are built, so the shelves can show them
        // beside ones the player was not given here.
        Play.Application.Get<Furniture>().Create(Furniture.Id.Tent);
        Play.Application.Get<Furniture>().Create(Furniture.Id.PicnicTable);
        // Enum lets ids of three different types share one list. The first four fill the upper
        // shelf and the last four the lower.
        Enum[] ids =
        [
            Furniture.Id.Tent, Furniture.Id.PicnicTable, Furniture.Id.YellowSofa, Furniture.Id.VendingMachine,
            Fence.Id.WhiteWood, Fence.Id.Brick, Tile.Id.SummerGrass, Tile.Id.Stone,
        ];
        var shelves = Windows.Dialog("Shelves", Language.Id.Catalog.Text(), Theme.Normal, () => { }, null, Shelf(ids[..4]), Shelf(ids[4..]));
        shelves.Width = 1060;
        // Children are drawn in order, so the dimmer lies beneath the shelves.
        Play.Find("Dialogs").Add(new Layers("Elements") { Children = [new Dimmer(), shelves] });
        Play.Wait(seconds: 1);
        Photograph("elements");
    }

    private static Row Shelf(Enum[] ids) => new("Shelf") { Gap = Gaps.S, Height = 296, Children = [.. ids.Select(EditableElement.Build)] };
}
