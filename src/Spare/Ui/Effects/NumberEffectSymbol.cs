using Engine;

namespace Vesk.Effect;

public static class NumberEffectSymbol
{
    private const string Name = "Symbol";

    /// <summary>Shows a sprite beside the rising number; null takes it away.</summary>
    public static NumberEffect SetSymbol(this NumberEffect effect, Sprite? sprite)
    {
        var row = effect.Object.Find("Container");
        if (row.TryFind(Name) is not Image symbol)
            row.Add(symbol = new Image(Name));
        symbol.Sprite = sprite;
        symbol.Active = sprite != null;
        return effect;
    }
}
