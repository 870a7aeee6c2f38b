using Vesk.Persistence;

namespace Brambleway;

/// <summary>The decorations that the player owns, and what their buffs add up to.</summary>
public sealed class Deco(Deco.Persistence persistence, DecoScriptableDictionary decoDic)
{
    /// <summary>The numbers are stored.</summary>
    public enum Id
    {
        FishBowl = 1, MySock, Cactus1, Cactus2, Mug, Sandwich, ToffeePhoto, Cookie, Candle, DoDoPhoto, SunSticker,
        IceCreamSticker,
    }

    public int GetOwnNum() => persistence.Available.Count;

    /// <summary>Coins added to every tip, before it is multiplied.</summary>
    public int GetFlatTip() => Owned.Sum(deco => deco.FlatTip);

    /// <summary>The share by which a tip grows after it has been multiplied.</summary>
    public float GetTipRate(BreedScriptableDictionary.Species guest) => OwnedFor(guest).Sum(deco => deco.TipRate);

    public int GetExtraWaitingSeconds(BreedScriptableDictionary.Species guest) => OwnedFor(guest).Sum(deco => deco.WaitingSeconds);

    /// <summary>The experience added to that of an order; each decoration's share is rounded by itself.</summary>
    public int GetExtraExperience(BreedScriptableDictionary.Species guest, int experience) =>
        OwnedFor(guest).Sum(deco => (int)MathF.Round(deco.ExperienceRate * experience));

    private IEnumerable<DecoScriptableDictionary.Value> Owned => persistence.Available.Select(decoDic.Get);

    private IEnumerable<DecoScriptableDictionary.Value> OwnedFor(BreedScriptableDictionary.Species guest) =>
        Owned.Where(deco => (deco.OnlyFor ?? guest) == guest);

    public sealed class Persistence() : EnumOwnPersistence<Id>("IsOwnDeco");
}
