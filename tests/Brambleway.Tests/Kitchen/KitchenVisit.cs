using Engine;
using Player;

namespace Brambleway.Tests;

/// <summary>A pet has ordered a classic cone of vanilla with cherries, and the kitchen is open.</summary>
public abstract class KitchenVisit : IDisposable
{
    protected KitchenVisit()
    {
        Play.Begin(GameState.OwnsEverything);
        Cook = new(Play);
        Cook.Welcome(Guest, Recipes.Fountain[1]);
    }

    protected ScenePlayer Play { get; } = new();

    protected Cook Cook { get; }

    protected PetGameObject Guest => Play.Get<PetAttacher>().Attached[0];

    protected IceCreamMaker Maker => Cook.Maker;

    protected Station Station => Cook.Stations.InUse;

    public void Dispose()
    {
        Play.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void HoldACone()
    {
        Cook.TakeCone(ConeScriptableDictionary.Key.Original);
        Cook.PutOnHolder();
    }

    protected void PourACone()
    {
        HoldACone();
        Cook.Pour();
    }

    /// <summary>The word of praise that is on the screen, if any.</summary>
    protected string? Praise() => Play.Find("FeedbackEffect").Children.SingleOrDefault(word => word.Find("Container").Active)?.Name;

    protected string TextOf(string path) => ((Label)Play.Find(path)).Words;
}
