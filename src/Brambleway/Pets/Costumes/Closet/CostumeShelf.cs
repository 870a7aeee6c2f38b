using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>The wardrobe with the costumes of the closet's breed, or with one empty hanger.</summary>
public sealed class CostumeShelf : UpdatableUIView
{
    public const int Places = 3;

    private readonly Row rail = new("Places") { Pin = new(.5f, 1, 0, -124), Height = CostumeElement.Height };
    private readonly CostumeElement[] elements = [.. Enumerable.Range(0, Places).Select(_ => new CostumeElement())];

    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly BreedNavigation.ChangeBreedSubject changeBreedSubject = null!;
    [Inject] private readonly CostumeElement.ClickSubject clickSubject = null!;

    public static Drawing Build()
    {
        var shelf = new CostumeShelf();
        foreach (var (place, element) in shelf.elements.Index())
            shelf.rail.Add(element.Build(place));
        return new(nameof(CostumeShelf), DressingRoom.WardrobeWidth, DressingRoom.WardrobeHeight, (pen, _) => DressingRoom.Wardrobe(pen))
        {
            Pin = new(.5f, 0, 0, AdBanner.Height + 4),
            Components = [shelf],
            Children = [shelf.rail],
        };
    }

    public override void UpdateView()
    {
        Array.ForEach(elements, element => element.UpdateView());
        base.UpdateView();
    }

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
}
