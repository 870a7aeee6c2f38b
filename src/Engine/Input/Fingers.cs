namespace Engine;

/// <summary>What fingers and the mouse do, and which things they touch.</summary>
public sealed class Fingers
{
    internal Fingers(Stage stage) => _ = stage;
}
