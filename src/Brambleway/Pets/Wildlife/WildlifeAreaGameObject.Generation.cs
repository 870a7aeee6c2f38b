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
        var candidates = Enumerable.Range(0, gens.Count).Where(slot => !gens[slot].Zone.Wildlife.IsTamed()).ToList();
        var absent = Math.Max(0, candidates.Count - DrawAmount(isFirstGen));
        var kept = selected == null ? -1 : IndexOf(selected.Wildlife);
        while (candidates.Count > absent || candidates.Contains(kept))
        {
            var chosen = Show(candidates.Contains(kept)
                ? kept
                : candidates[random.IndexOfProbabilisticRandom([.. candidates.Select(slot => gens[slot].Probability)])]);
            chosen.MakeHungerRandom();
            if (!row.GenTogether.Contains(chosen.Breed))
                continue;
            foreach (var companion in row.GenTogether.Where(breed => breed != chosen.Breed))
            {
                if (candidates.FirstOrDefault(slot => gens[slot].Zone.Wildlife.Breed == companion, -1) is >= 0 and var found)
                    Show(found);
            }
        }

        if (selected?.IsGened() == true)
            selected.SelectSilently();
        preferences.Stamp(Stage.Clocks.Now, lastGenTimeStampPrefKey);
        StartTryToRefreshGen();

        Wildlife Show(int slot)
        {
            gens[slot].Zone.Gen();
            Gen.StampGen(preferences, Id, slot);
            candidates.Remove(slot);
            return gens[slot].Zone.Wildlife;
        }
    }

    /// <summary>Shows the animals of the last generation again, with the hunger that they had.</summary>
    public void GenFromSave()
    {
        foreach (var (slot, gen) in gens.Index())
        {
            gen.Zone.Clear();
            if (Gen.WasGen(preferences, Id, slot))
                gen.Zone.Gen();
        }
    }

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

        private static string KeyOf(WildlifeArea.Id id, int index) => $"IsGen{id}Index{index}";
    }
}
