namespace Sound;

/// <summary>A note of a player. Strum is the seconds by which a finger reaches this string later than the first.</summary>
public sealed record Note(string Player, float Beat, float Beats, int Number, float Force, float Strum = 0);
