using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>The wardrobe with the costumes of the closet's breed, or with one empty hanger.</summary>
public sealed class CostumeShelf : UpdatableUIView
{
    public const int Places = 3;

    private readonly Row rail = new("Places") { Height = CostumeElement.Height };
    private readonly CostumeElement[] elements = [.. Enumerable.Range(0, Places).Select(_ => new CostumeElement())];

    private Wardrobe wardrobe = null!;

    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly BreedNavigation.ChangeBreedSubject changeBreedSubject = null!;
    [Inject] private readonly CostumeElement.ClickSubject clickSubject = null!;

    public Drawing Build()
    {
        foreach (var (place, element) in elements.Index())
            rail.Add(element.Build(place));
        return wardrobe = new() { Components = [this], Children = [rail] };
    }

    public void Arrange(bool isWide)
    {
        wardrobe.Show(isWide);
        rail.Pin = new(.5f, 1, 0, isWide ? -DressingRoom.WideRail : -DressingRoom.Rail);
        rail.Scale = new(isWide ? DressingRoom.WidePlaceSize : 1);
    }

    public override void UpdateView() => Array.ForEach(elements, element => element.UpdateView());

    protected override void Created()
    {
        Own(changeBreedSubject.Stream.Subscribe(Fill));
        Own(clickSubject.Stream.Subscribe(_ => UpdateView()));
    }

    private void Fill(BreedScriptableDictionary.Key breed)
    {
        var costumes = breedDic.Get(breed).CostumeIds.Select(costumeDic.Get).ToList();
        foreach (var (place, element) in elements.Index())
            element.Bind(costumes.Where(costume => costume.ShelfIndex.y == place).Select(costume => (Costume.Id?)costume.Id).LastOrDefault());
        rail.Gap = costumes.Count < Places ? Gaps.XL : 0;
        for (var place = 0; place < Places; place++)
            elements[place].Object.Active = elements[place].CostumeId != null || (place == 0 && costumes.Count == 0);
        UpdateView();
    }

    private sealed class Wardrobe() : Drawing(nameof(CostumeShelf), static (_, _) => { })
    {
        public void Show(bool isWide)
        {
            Pin = isWide ? new(1, 0, 0, DressingRoom.WideWardrobeFoot) : new(.5f, 0, 0, AdBanner.Height + 4);
            Width = isWide ? DressingRoom.WideWardrobeWidth : DressingRoom.WardrobeWidth;
            Height = isWide ? DressingRoom.WideWardrobeHeight : DressingRoom.WardrobeHeight;
            if (isWide)
                Change("WideWardrobe", static (pen, _) => DressingRoom.WideWardrobe(pen));
            else
                Change("Wardrobe", static (pen, _) => DressingRoom.Wardrobe(pen));
        }
    }
}
