using Engine;

namespace Brambleway;

/// <summary>Tells a room whether snow lies outside its windows.</summary>
public sealed class SeasonalView(Action<bool> show) : Component
{
    [Inject] private readonly SnowingPlayer snow = null!;

    private bool? isWinter;

    protected override void Updated(float seconds)
    {
        if (isWinter == snow.IsWinter)
            return;
        isWinter = snow.IsWinter;
        show(snow.IsWinter);
    }
}
