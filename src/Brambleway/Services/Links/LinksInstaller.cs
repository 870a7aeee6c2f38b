using Engine;
using Vesk.Engage;

namespace Brambleway;

/// <summary>The invitation, the photo page and the request for a rating.</summary>
public sealed class LinksInstaller(LinkSettings settings) : PlayInstaller
{
    private readonly BramblewayInstagramPageRewardableLink pageLink = new(settings);

    /// <summary>Not on its button: the menu has folded, and the button is inactive, when the player comes back.</summary>
    public override IEnumerable<SceneObject> World => [Stand(pageLink)];

    public override IEnumerable<IconButton> Tray => [new InviteFriendButton(new(settings)).Build()];

    public override IEnumerable<RoundButton> Menu => [pageLink.Build()];

    public override IEnumerable<Element> Dialogs => [Place(new RateUs())];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container.Single<LinkSettings>();
}
