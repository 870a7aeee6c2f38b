namespace Engine;

/// <summary>Turns the share of the time that has passed into the share of the way; it may leave 0 to 1.</summary>
public delegate float Ease(float share);

public static class Easing
{
    public static float Linear(float share) => share;

    public static float OutQuad(float share) => 1 - (1 - share) * (1 - share);

    public static float InQuad(float share) => share * share;

    public static float OutCubic(float share) => 1 - (1 - share) * (1 - share) * (1 - share);

    public static float InOutSine(float share) => (1 - MathF.Cos(share * MathF.PI)) / 2;
}
