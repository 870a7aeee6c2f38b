/*
 * Builds a round menu button and puts on it the component that hooks its click on creation and,
 * while IsLock is false, opens the album at the profile tab with the focus animation.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Opens the album from the menu, unless a tutorial runs.</summary>
public sealed class AlbumButton : Component
{
    [Inject] private readonly Album album = null!;

    public bool IsLock { get; set; }

    public static RoundButton Build(NotificationDot dot) => new(nameof(AlbumButton), Icons.Album, Tone.Sun)
    {
        Caption = Language.Id.Album.Text(),
        Components = [new AlbumButton(), new IgnoredInTutorials(), dot],
    };

    /// <summary>
    /// The cast needs this component to sit on a Touchable, as it does in Build.
    /// </summary>
    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (!IsLock)
            album.Open(Album.Tab.Profile, playFocusAnim: true);
    }
}
