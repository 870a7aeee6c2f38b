namespace Brambleway;

/// <summary>Sizes of type. Nothing is laid out smaller than Small.</summary>
public static class FontSize
{
    /// <summary>Text that doesn't fit becomes no smaller: 12 pixels in a window 720 high.</summary>
    public const float Least = 28;

    public const float Small = 30;
    public const float Body = 36;
    public const float Label = 42;
    public const float Heading = 50;
    public const float Title = 64;
    public const float Shout = 96;
}
