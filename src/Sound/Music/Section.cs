namespace Sound;

/// <summary>
/// Part of a tune: a line of chords, and a text for each musician; bars are split by |, the tokens of a bar share it evenly.
/// <code>
/// c5 f g     notes; the octave stays      .  rest      -  holds the last note
/// c+e  together     g/a  a grace note before a     c!  accent     c?  soft     c~  rolled, a mallet player's way to hold
/// 1 2 3 4  the chord's voices from below     *  all of them     D U  strummed down and up
/// R  the chord's bass note     5  its fifth     >  a step into the next chord     x X  drums
/// </code>
/// A shorter text repeats.
/// </summary>
public sealed record Section(string Chords, params (string Musician, string Text)[] Parts)
{
    internal string[] Bars => Chords.Split('|', StringSplitOptions.TrimEntries);
}
