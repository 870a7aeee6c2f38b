using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A button of a station. In a wide window, a click makes its station the one in use first.</summary>
public sealed class StationButton : GOButton
{
    [Inject] private readonly Stations stations = null!;

    private Station Place => stations.NearestTo(Object.WorldPosition);

    protected override void Created()
    {
        base.Created();
        Object.Get<HitArea>().ClickableWhen ??= () => stations.InUse == Place || stations.CanSwitchByClick(Place);
    }

    protected override void Click(Pointing at)
    {
        var station = stations.NearestTo(at.Point);
        if ((station == stations.InUse || !stations.HasMovedUnderPointer) && stations.SwitchByClick(station))
            base.Click(at);
    }
}
