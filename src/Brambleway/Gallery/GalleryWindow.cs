/*
 * Shows a list of guests in a dialog and stops the game time meanwhile. Build makes the tree,
 * inactive at first, and stores the three parts that the other methods use, so it must run before
 * Open. Open and Close switch the game speed together with the window; the dialog, the dimmer and
 * the back press lead to Close.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>A dialog with a long list over the dusky park, which stands still behind it.</summary>
public sealed class GalleryWindow : IDisposable
{
    private readonly Clocks clocks;
    private readonly SoundPlayer sound;
    /// <summary>
    /// Lasts as long as the window object, not just while the dialog is open; Dispose ends it.
    /// </summary>
    private readonly IDisposable back;
    private Layers container = null!;
    private DialogBody dialog = null!;
    private Column list = null!;

    public GalleryWindow(Clocks clocks, SoundPlayer sound, Fingers fingers)
    {
        (this.clocks, this.sound) = (clocks, sound);
        back = fingers.BackPressed.Subscribe(_ => Close());
    }

    /// <summary>
    /// The slider's lambda names the list before it is assigned further down. That works because
    /// the lambda reads the field when the slider changes, with the whole tree built.
    /// </summary>
    public Layers Build() => container = new("Window")
    {
        Active = false,
        Children =
        [
            new Dimmer { Clicked = Close },
            dialog = Windows.Dialog(
                "Guests",
                "Who was here?",
                Theme.Love,
                Close,
                Breeds.Get("Cheese"),
                new Input("Search") { Hint = "Look for a name", Wide = true, Ended = Find },
                new Row("Choice")
                {
                    Gap = Gaps.M,
                    Children =
                    [
                        new Label("Words", "Strangers only", Letter.Label),
                        new Toggle("Strangers", isOn: false) { Changed = ShowStrangers },
                        new Slider("Place", 0, Theme.Love) { Grow = 1, Changed = share => list.Scroller!.GoTo(share * list.Scroller.End) },
                    ],
                },
                list = new ScrollList { Height = 760, Children = [.. Breeds.All.Select(Guest)] }),
        ],
    };

    public void Open()
    {
        clocks.GameSpeed = 0;
        container.Active = true;
        dialog.Open();
    }

    public void Dispose() => back.Dispose();

    private void Close()
    {
        clocks.GameSpeed = 1;
        container.Active = false;
    }

    /// <summary>
    /// Picks every third guest: the indexes 2, 5, 8 and so on. The index must be the place in the
    /// list, as ShowStrangers counts the cards again.
    /// </summary>
    private static bool IsStranger(int index) => index % 3 == 2;

    /// <summary>Strangers are shapes until they are greeted.</summary>
    private Card Guest(Breed breed, int index)
    {
        var photo = new Photo($"Guest {breed.Key}", new Animal(breed, Pose.Sit).Render);
        if (IsStranger(index))
            photo.Silhouette = Theme.Off;
        return new(breed.Key)
        {
            Wide = true,
            Children =
            [
                new Row
                {
                    Gap = Gaps.M,
                    Height = 150,
                    Children =
                    [
                        new Layers("Frame") { Wide = false, Width = 150, Children = [photo] },
                        new Label("Name", breed.Key, Letter.Label) { Grow = 1, Align = 0 },
                        new RoundButton("Greet", Icons.Heart, Theme.Love, 104) { Clicked = () => Greet(photo) },
                    ],
                },
            ],
        };
    }

    private void ShowStrangers(bool isOnly)
    {
        for (var i = 0; i < list.Children.Count; i++)
            list.Children[i].Active = !isOnly || IsStranger(i);
    }

    private void Greet(Photo photo)
    {
        photo.Silhouette = default;
        // Game time stands still while the window is open, so in game time this move would not get
        // on.
        photo.Punch(.2f, .4f).InRealTime();
        sound.PlayOneShotEffect("heart_show");
    }

    private void Find(string name)
    {
        // An empty name is turned away, since every key starts with it. The first match wins, and
        // without one the list stays put. The card can be found by the key because Guest names it
        // so.
        if (name.Length > 0 && Array.Find(Breeds.All, breed => breed.Key.StartsWith(name, StringComparison.OrdinalIgnoreCase)) is { } found)
            list.Scroller!.Centre((Element)list.Find(found.Key));
    }
}
