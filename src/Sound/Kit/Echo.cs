namespace Sound;

/// <summary>An all-pass delay: diffuses a sound without colouring it.</summary>
public struct Echo(int delay, float strength)
{
    private readonly float[] line = new float[delay];
    private int at;

    public float Run(float x)
    {
        var old = line[at];
        var kept = x + strength * old;
        line[at] = kept;
        if (++at == line.Length)
            at = 0;
        return old - strength * kept;
    }
}
