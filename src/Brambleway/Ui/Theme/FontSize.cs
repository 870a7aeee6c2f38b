namespace Brambleway;

/// <summary>Sizes of type. Nothing is smaller than Small.</summary>
public static class FontSize
{
    public const float Small = 30;
    public const float Body = 36;
    public const float Label = 42;
    public const float Heading = 50;
    public const float Title = 64;
    public const float Shout = 96;
}
