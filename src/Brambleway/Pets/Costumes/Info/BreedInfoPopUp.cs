using Art;
using Engine;
using Vesk.Localize;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Shows a breed's grade, favourite furniture, costumes and source.</summary>
public sealed class BreedInfoPopUp : GradedInfoPopUp
{
    private const float TileSize = 160;
    private const float ThingsWidth = 880;

    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly BreedRequests.InfoSubject requestSubject = null!;

    /// <summary>The pet's nickname if it has one; plain text, not markup.</summary>
    public string NameOf(Key breed) =>
        pet.GetNickName(breed) is { Length: > 0 } nickName ? nickName : language.GetTranslated(breedDic.Get(breed).Name);

    /// <summary>Pets and the animals of the Christmas box are shown in colour, all others as a silhouette.</summary>
    public BreedInfoPopUp SetBreed(Key breed) => SetBreed(breed, pet.IsOwn(breed) || breedDic.Get(breed).Source == Source.ChristmasBox);

    public BreedInfoPopUp SetBreed(Key breed, bool isKnown)
    {
        var value = breedDic.Get(breed);
        var animal = new AnimalImage(new Actor(breed) { IsCloseUp = true }, height: 430) { Pin = new(.5f, 0, 0, 72), IsStranger = !isKnown };
        animal.Actor.Present(pet.GetCostume(breed) ?? []);
        Fill(
            Markup.Escape(NameOf(breed)),
            value.Grade,
            new Drawing($"Backdrop {breed}", (pen, box) => AlbumBook.Backdrop(pen, box, (int)breed, corner: 22)),
            animal,
            isKnown,
            value.Source,
            new Label("Mention", value.Mention.Text()) { Color = Theme.Hint },
            BreedThings.Build(value, ThingsWidth, TileSize, FontSize.Body));
        return this;
    }

    protected override void Created()
    {
        base.Created();
        Own(requestSubject.Stream.Subscribe(request => SetBreed(request.Breed, request.IsKnown).Show()));
    }
}
