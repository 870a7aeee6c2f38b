using Brambleway;
using Engine;

namespace Vesk.Third;

/// <summary>Takes its period from the remote settings at each update.</summary>
public sealed class RemoteTimeInterstitialShower(string key, int showOnTime) : TimeInterstitialShower(showOnTime)
{
    [Inject] private readonly IRemoteSettings settings = null!;

    protected override void FirstFrame() => Own(settings.Updates.Subscribe(_ => SetPeriod(settings.Read(key, 0))));
}
