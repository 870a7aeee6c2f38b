using Engine;
using Vesk.Engage;

namespace Brambleway;

/// <summary>The invitation, the photo page and the request for a rating.</summary>
public sealed class LinksInstaller(LinkSettings settings) : PlayInstaller
{
    public override IEnumerable<Element> Hud => [new InviteFriendButton(new(settings)).Build(row: 2)];

    public override IEnumerable<RoundButton> Menu => [new BramblewayInstagramPageRewardableLink(settings).Build()];

    public override IEnumerable<Element> Dialogs => [Place(new RateUs())];

    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container.Single<LinkSettings>().Single<DeepLinkHandler>();
}
