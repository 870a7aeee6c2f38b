using Brambleway;
using Player;

namespace Tour;

/// <summary>An order that needs a flavour and a topping which the player has yet to buy.</summary>
public sealed class MissingIngredientStops : Stops
{
    public override string Name => "kitchen-missing";

    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        var cook = new Cook(Play);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            cook.Welcome(Play.Get<PetAttacher>().Attached[0], Recipes.Lake[2]);
            Play.Wait(.8);
            Photograph($"{language}");
            cook.HandOver();
            cook.Leave();
        }
    }
}
