namespace Brambleway;

/// <summary>
/// Where the parts of the splash go: one below the other, or, in a landscape window, the title over the stand on the left and the post
/// on the right.
/// </summary>
public readonly record struct SplashShape(float Width, float Height)
{
    private const float NarrowestPair = 1.2f;
    private const float TitleWidth = 1100;
    private const float LargestTitle = 1.4f;

    public bool IsWide => Width > Height * NarrowestPair;

    /// <summary>From the middle of the screen.</summary>
    public float TitleX => IsWide ? -PostRoom / 2 : 0;

    /// <summary>From the middle of the screen.</summary>
    public float PostX => IsWide ? (Width - PostRoom) / 2 : 0;

    public float TitleScale => IsWide ? MathF.Min(LargestTitle, (Width - PostRoom) / TitleWidth) : 1;

    private float PostRoom => 1000 + (Width - 2000) * .28f;
}
