namespace Sound;

/// <summary>The vocal tract: four formants that mouth and tongue move, and a nasal one.</summary>
internal struct Throat(float size)
{
    private Filter first, second, third, fourth, nose = new(300 * size, 2.5f), lips, air = new(2600, .6f);
    private float open;

    public float Air(float noise) => air.Run(noise);

    public void Shape(float mouth, float tongue)
    {
        open = mouth;
        first.Tune(size * (420 + 1080 * mouth), 3.2f);
        second.Tune(size * (1250 + 1850 * tongue), 6);
        third.Tune(size * (3600 + 400 * mouth), 7);
        fourth.Tune(size * 5300, 7);
        lips.Tune(size * (800 + 6300 * mouth), .6f);
    }

    /// <summary>With the mouth shut, the voice comes through the nose.</summary>
    public float Run(float voice)
    {
        var spoken = first.Run(voice) - .95f * second.Run(voice) + .50f * third.Run(voice) - .22f * fourth.Run(voice);
        lips.Run(spoken + .08f * voice);
        return .6f * (lips.Low + nose.Run(voice) * Math.Max(0, .5f - 2 * open));
    }
}
