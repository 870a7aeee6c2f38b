using Engine;

namespace Brambleway;

/// <summary>The ice cream that is being made.</summary>
public sealed partial class IceCreamMaker : Component
{
    public ConeScriptableDictionary.Key? MakingCone { get; set; }

    public IceCreamScriptableDictionary.Key? MakingIceCream { get; set; }

    public List<ToppingScriptableDictionary.Key> MakingToppingKeys { get; } = [];

    public SceneObject IceCreamObject => Object;

    public int AmountOf(ToppingScriptableDictionary.Key topping) => MakingToppingKeys.Count(key => key == topping);
}
