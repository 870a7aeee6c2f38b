/*
 * Plays the same order through at three window sizes with the left-handed mode on, and photographs
 * four moments of each round. Visit sets the game up once, then resizes the window before each
 * call to Serve. Serve ends by moving out of the kitchen and waiting three seconds, so the next
 * round begins with a new cook and a new welcome.
 */
using Brambleway;
using Player;
using Vesk.UX;

namespace Tour;

/// <summary>What a left-handed player sees in the kitchen, in windows of several shapes.</summary>
public sealed class LeftHandStops : Stops
{
    /// <summary>
    /// The prefix keeps the rounds apart: the same moment is named cup, low-cup and phone-cup.
    /// </summary>
    private static readonly (int Width, int Height, string Prefix)[] Sizes = [(1600, 900, ""), (1000, 650, "low-"), (720, 1280, "phone-")];

    public override string Name => "kitchen-left-hand";

    protected override bool TurnsWindow => true;

    protected override void Visit()
    {
        Play.Begin(GameState.OwnsEverything);
        Play.Get<TipJar.TipCoinPersistence>().Value = 1342;
        Play.Get<UserHandedUX>().CurrentMode = UserHandedUX.Mode.LeftHand;
        foreach (var (width, height, prefix) in Sizes)
        {
            Play.Stage.View.Resize(width, height);
            Serve(prefix);
        }
    }

    private void Serve(string prefix)
    {
        var cook = new Cook(Play);
        cook.Welcome(Play.Get<PetAttacher>().Attached[0], Recipes.Lake[1]);
        cook.TakeCone(ConeScriptableDictionary.Key.Cup);
        Photograph($"{prefix}cup");
        cook.PutOnHolder();
        cook.PullHandle();
        cook.HoldUntil(LetGo.InsideTheBand);
        Photograph($"{prefix}pouring");
        cook.ReleaseHandle();
        cook.AddTopping(ToppingScriptableDictionary.Key.Sprinkles, 3);
        Photograph($"{prefix}toppings");
        cook.GoTo(Station.Guest);
        Photograph($"{prefix}guest");
        cook.Kitchen.MoveOut();
        Play.Wait(3);
    }
}
