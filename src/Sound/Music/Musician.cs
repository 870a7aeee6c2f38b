namespace Sound;

/// <summary>Makes one note: pitch in Hz, force from 0 to 1, length in seconds, and which of its takes.</summary>
public delegate float[] Instrument(float hz, float force, float seconds, uint take);

/// <summary>
/// An instrument in the mix: level, pan, reverb send, and the range (note numbers) of its chords. Held: a note's length changes
/// its sound. Wide: plays on both sides. Late: seconds behind the beat. Bind: the sound of a legato note.
/// </summary>
public sealed record Musician(
    Instrument Play, float Level, float Pan = 0, float Room = .2f, bool Held = false, bool Wide = false,
    int Low = 60, int High = 74, float Late = 0, Instrument? Bind = null);
