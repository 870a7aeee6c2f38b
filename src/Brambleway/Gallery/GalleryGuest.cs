/*
 * A tap makes the body hop twice with a sound and sends up hearts; the object needs a hit area and
 * children named "Body" and "Hearts".
 */
using Engine;

namespace Brambleway;

/// <summary>Hops when it is tapped, and shows its heart.</summary>
public sealed class GalleryGuest : Component
{
    [Inject] private readonly SoundPlayer sound = null!;

    private SceneObject body = null!;
    private SceneObject hearts = null!;

    protected override void Created()
    {
        (body, hearts) = (Object.Find("Body"), Object.Find("Hearts"));
        Own(Object.Get<HitArea>().Clicked.Subscribe(_ => Hop()));
    }

    private void Hop()
    {
        sound.PlayOneShotEffect("heart_show");
        body.StopMoves();
        body.Position = default;
        body.JumpTo(default, height: .5f, hops: 2, seconds: .6f);
        // Off and on again, so that the burst starts anew.
        hearts.Active = false;
        hearts.Active = true;
    }
}
