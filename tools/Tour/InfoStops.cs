using Brambleway;
using Engine;
using Vesk.Localize;

namespace Tour;

/// <summary>What the player can learn about things for the park.</summary>
public sealed class InfoStops : Stops
{
    protected override void Visit()
    {
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 2);
        var info = Play.Get<EditableInfoPopUp>();
        foreach (var id in (Furniture.Id[])[Furniture.Id.Tent, Furniture.Id.WoodenStool, Furniture.Id.GreenBarStool, Furniture.Id.PicnicTable, Furniture.Id.NuggetBed])
            Show($"{id}", info.SetFurniture(id));
        Show("unknown", info.SetFurniture(Furniture.Id.Tent, Ownership.Unknown));
        Show("locked", info.SetFurniture(Furniture.Id.Tent, Ownership.Locked));
        Show("fence", info.SetFence(Fence.Id.LongWhiteRoseBush));
        Show("tile", info.SetTile(Tile.Id.Cookie));
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Play.Application.Get<Language>().ChangeLanguage(language);
            Show($"{language}", info.SetFurniture(Furniture.Id.ButterflyFlowerGarden));
        }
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
        Play.Application.Get<Furniture>().Create(Furniture.Id.Tent, diskSave: false);
        Play.Application.Get<Furniture>().Create(Furniture.Id.PicnicTable, diskSave: false);
        Enum[] ids =
        [
            Furniture.Id.Tent, Furniture.Id.PicnicTable, Furniture.Id.Bench1, Furniture.Id.VendingMachine,
            Fence.Id.WoodBasic, Fence.Id.Brick, Tile.Id.SummerGrass, Tile.Id.Stone,
        ];
        Play.Find("Windows").Add(new Panel
        {
            Width = 1060,
            Height = 620,
            Children = [Shelf(ids[..4]), Shelf(ids[4..])],
        });
        Play.Wait(seconds: 1);
        Photograph("elements");
    }

    private static Row Shelf(Enum[] ids) => new("Shelf") { Gap = Gaps.S, Height = 220, Children = [.. ids.Select(EditableElement.Build)] };
}
