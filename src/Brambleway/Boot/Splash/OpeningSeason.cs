using Engine;

namespace Brambleway;

/// <summary>Lets the first splash show the season in which the park will open. Later ones show that of the park.</summary>
public sealed class OpeningSeason : Component
{
    [Inject] private readonly Season season = null!;
    [Inject] private readonly Forecast forecast = null!;

    /// <summary>Not earlier: the tuned values, which say how often it snows, come in the first frame.</summary>
    protected override void FirstFrame() => season.IsWinter = forecast.OpensInSnow;
}
