namespace Sound;

/// <summary>Finished stereo sound, 48,000 samples a second.</summary>
public sealed record Clip(float[] Left, float[] Right)
{
    public float Seconds => Left.Length / (float)Wave.Rate;
}
