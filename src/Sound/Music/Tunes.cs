namespace Sound;

/// <summary>The music, in the order of the play list; the track's number is stored.</summary>
public static class Tunes
{
    public static readonly Tune[] All = [ParkTune.Tune, WinterTune.Tune, KitchenTune.Tune, EveningTune.Tune];
}
