namespace Sound;

/// <summary>
/// A note of a musician. Strum is the seconds by which a finger reaches this string later than the first; a bound note flows
/// out of the one before it.
/// </summary>
public sealed record Note(
    string Musician, float Beat, float Beats, int Number, float Force, float Strum = 0, bool IsBound = false);
