namespace Engine;

/// <summary>Maps elapsed time (0 to 1) to progress, which may overshoot that range.</summary>
public delegate float Ease(float share);

public static class Easing
{
    public static float Linear(float share) => share;

    public static float OutQuad(float share) => 1 - (1 - share) * (1 - share);

    public static float InQuad(float share) => share * share;

    public static float OutCubic(float share) => 1 - (1 - share) * (1 - share) * (1 - share);

    public static float InOutSine(float share) => (1 - MathF.Cos(share * MathF.PI)) / 2;
}
