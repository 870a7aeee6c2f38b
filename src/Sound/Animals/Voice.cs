namespace Sound;

/// <summary>
/// The voice of a breed: its call, its pitch in Hz, and the size of its mouth (above 1 is smaller). Times is the number of
/// repeats, Gap the seconds from start to start.
/// </summary>
internal sealed record Voice(string Breed, Call Call, float Hz, float Small = 1, int Times = 1, float Gap = .2f)
{
    public string Id => Voices.IdOf(Breed);

    public Clip Speak(uint take)
    {
        // Each take varies slightly.
        var mood = take switch { 0 => 1, 1 => 1.07f, _ => .95f };
        var seed = (uint)Breed.Sum(letter => letter) + take * 101;
        var mix = new Mix();
        for (var i = 0; i < Times; i++)
            mix.Add(i * Gap * mood, Call.Sing(Hz * mood * (1 - .035f * i), Small, seed + (uint)i), gain: 1 - .14f * i);
        return mix.Finish(-16, room: .10f);
    }
}
