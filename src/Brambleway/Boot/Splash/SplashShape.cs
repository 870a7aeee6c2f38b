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

    public float TitleScale => IsWide ? MathF.Min(LargestTitle, TitleRoom / TitleWidth) : 1;

    /// <summary>The width of what lies beside the post.</summary>
    public float TitleRoom => Width - PostRoom;

    private float PostRoom => 1000 + (Width - 2000) * .28f;
}
