using Engine;
using Vesk.Third;

namespace Brambleway;

/// <summary>Sells more wild animals in a wildlife area for a video, and then hides the area's will-be-back note.</summary>
public sealed class AdsGenPurchaser(string areaName, SceneObject willBeBackMemo)
    : AdsPurchaser($"wildlife_area_gen_{areaName}", AdsPlacement.WildlifeAreaGen)
{
    protected override void OnWatchLastAds() => willBeBackMemo.Active = false;
}
