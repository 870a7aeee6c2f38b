/*
 * Fills the slots of an area with visitors and stores per slot whether its animal is there.
 * GenWildlife empties all slots, asks for an amount and lets DrawVisitors pick that many by
 * weight, each slot at most once; GenFromSave draws nothing and follows the stored flags. Both
 * work on the shared list of gens, whose index is the slot number in the stored key, so the order
 * of that list must stay the same between sessions.
 */
using Engine;
using Vesk.Persistence;
using Vesk.Util;

namespace Brambleway;

/// <content>Which animals visit.</content>
public sealed partial class WildlifeAreaGameObject
{
    [Inject] private readonly Random random = null!;
    [Inject] private readonly WildlifePopulationController wildlifePopulationController = null!;

    /// <summary>
    /// Sends all animals away and draws new, hungry ones among the untamed. The selected one is drawn first, so that its menu
    /// stays open.
    /// </summary>
    public void GenWildlife(bool isFirstGen)
    {
        var selected = gens.Select(gen => gen.Zone).FirstOrDefault(zone => zone.IsSelected());
        for (var slot = 0; slot < gens.Count; slot++)
            Clear(slot);
        // Without a selection first is -1, which is never a candidate because slots count from 0.
        DrawVisitors(DrawAmount(isFirstGen), first: selected == null ? -1 : IndexOf(selected.Wildlife));
        // A selected animal that is tamed by now is no candidate and is not drawn again, hence the
        // check.
        if (selected?.IsGened() == true)
            selected.SelectSilently();
        EndWave();
    }

    /// <summary>Shows the animals of the last generation again, with the hunger that they had.</summary>
    public void GenFromSave()
    {
        foreach (var (slot, gen) in gens.Index())
        {
            gen.Zone.Clear();
            // The flag may be older than the taming, so a tamed animal stays away even if its slot
            // is marked.
            if (Gen.WasGen(preferences, Id, slot) && !gen.Zone.Wildlife.IsTamed())
                gen.Zone.Gen();
        }
    }

    private void DrawVisitors(int amount, int first)
    {
        var candidates = Enumerable.Range(0, gens.Count).Where(slot => !gens[slot].Zone.Wildlife.IsTamed()).ToList();
        // The number of candidates to leave out: 4 untamed animals and an amount of 3 give 1, and
        // the loop ends when one is left. An amount above the candidates gives 0, so all come.
        // Companions are removed from the candidates too and so count towards the amount. The
        // selected animal comes even if the amount is 0.
        var absent = Math.Max(0, candidates.Count - amount);
        while (candidates.Count > absent || candidates.Contains(first))
        {
            var visitor = Show(candidates.Contains(first) ? first : DrawSlot(candidates));
            visitor.MakeHungerRandom();
            foreach (var companion in CompanionsOf(visitor.Breed))
            {
                // The default is -1 because 0 is a valid slot.
                if (candidates.FirstOrDefault(slot => gens[slot].Zone.Wildlife.Breed == companion, -1) is >= 0 and var found)
                    Show(found);
            }
        }

        Wildlife Show(int slot)
        {
            gens[slot].Zone.Gen();
            Gen.StampGen(preferences, Id, slot);
            candidates.Remove(slot);
            return gens[slot].Zone.Wildlife;
        }
    }

    /// <summary>
    /// The draw returns a place in the candidates, not a slot: with candidates 0, 2 and 3, a result
    /// of 1 means slot 2.
    /// </summary>
    private int DrawSlot(List<int> candidates) =>
        candidates[random.IndexOfProbabilisticRandom([.. candidates.Select(slot => gens[slot].Probability)])];

    /// <summary>Some breeds only come together.</summary>
    private IEnumerable<BreedScriptableDictionary.Key> CompanionsOf(BreedScriptableDictionary.Key breed) =>
        row.GenTogether.Contains(breed) ? row.GenTogether.Where(other => other != breed) : [];

    private int DrawAmount(bool isFirstGen)
    {
        if (IsNomad)
            return random.PercentTrue(row.NomadGenProbability) ? 1 : 0;
        return isFirstGen ? wildlifePopulationController.GetLessGenAmount() : wildlifePopulationController.GetGenAmount();
    }

    private void Clear(int slot)
    {
        gens[slot].Zone.Clear();
        Gen.StampClear(preferences, Id, slot);
    }

    /// <summary>A zone with its weight in the draw. Whether its animal visits is stored by the number of its slot.</summary>
    public readonly record struct Gen(WildlifeZone Zone, int Probability)
    {
        public static void StampGen(Preferences preferences, WildlifeArea.Id id, int index) =>
            preferences.Set(KeyOf(id, index), true);

        public static void StampClear(Preferences preferences, WildlifeArea.Id id, int index) =>
            preferences.Set(KeyOf(id, index), false);

        public static bool WasGen(Preferences preferences, WildlifeArea.Id id, int index) => preferences.Get(KeyOf(id, index), false);

        /// <summary>
        /// For example IsGenPondIndex2. Renaming an id or reordering the slots of a row cuts the
        /// link to stored flags.
        /// </summary>
        private static string KeyOf(WildlifeArea.Id id, int index) => $"IsGen{id}Index{index}";
    }
}
