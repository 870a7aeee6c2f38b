using Brambleway;
using Engine;

namespace Vesk.Third;

/// <summary>Takes its pattern, a list such as "1,0,0", from the remote settings at each update.</summary>
public sealed class RemotePatternInterstitialShower(string key, params bool[] show) : PatternInterstitialShower(show)
{
    [Inject] private readonly IRemoteSettings settings = null!;

    protected override void FirstFrame() => Own(settings.Updates.Subscribe(
        _ => Pattern = [.. settings.Read(key, "").Replace(" ", "").Trim().Split(',').Select(part => part != "0")]));
}
