namespace Sound;

/// <summary>Makes one note: pitch in Hz, force from 0 to 1, length in seconds, and which of its takes.</summary>
public delegate float[] Instrument(float hz, float force, float seconds, uint take);

/// <summary>
/// Somebody in the band. Level and place in the mix, the share sent into the room, and the range (note numbers) in which
/// chords are played. Held: a note's length changes its sound. Wide: plays on both sides. Late: seconds behind the beat.
/// Bind: how a note sounds that follows another without a new breath.
/// </summary>
public sealed record Player(
    Instrument Play, float Level, float Pan = 0, float Room = .2f, bool Held = false, bool Wide = false,
    int Low = 60, int High = 74, float Late = 0, Instrument? Bind = null);
