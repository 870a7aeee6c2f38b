/*
 * Builds a screen from the sound library: a music player on top, switches for music and effects
 * below it, then a table with a button for each effect. Show has a container make the board, so
 * that it gets its stage, and then stores the scene it opened, which the closing button needs. One
 * music toggle is shared by the player row and the switch.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Sound;
using Vesk.UI;

namespace Boards;

/// <summary>A button for each sound, for review by ear.</summary>
public sealed class SoundBoard(Stage stage)
{
    private readonly MusicToggleButton toggle = new();
    private Scene scene = null!;

    public static void Show(App game)
    {
        var container = new Container(game.Application);
        var board = container.Make<SoundBoard>();
        var camera = new Camera(Layer.Interface) { Order = 1000 };
        // Build runs before the scene is assigned. That works because the closing action reads the
        // field only when it is called, not when the screen is built.
        board.scene = game.Stage.Show(container, new("SoundBoard")
        {
            Layer = Layer.Interface,
            Components = [camera],
            Children = [new Layers("Screen") { Components = [new Canvas(camera, width: 1124)], Children = [board.Build()] }],
        });
    }

    private Layers Build() => Windows.Screen(
        "Board",
        Theme.Go,
        () => stage.Close(scene),
        [],
        new Column("Sounds")
        {
            Grow = 1,
            Scrolls = true,
            Gap = Gaps.M,
            Pad = Gaps.L,
            Children =
            [
                Music(toggle),
                new Row("Switches")
                {
                    Gap = Gaps.M,
                    Children =
                    [
                        new Label("Music", "Music", FontSize.Label),
                        new Toggle("MusicSwitch", isOn: true) { Components = [toggle] },
                        new Label("Effects", "Effects", FontSize.Label),
                        new Toggle("EffectSwitch", isOn: true) { Components = [new SoundToggleButton()] },
                    ],
                },
                new Table("Effects", columns: 2) { Gap = Gaps.M, Children = [.. SoundLibrary.Effects.Keys.Order().Select(Sound)] },
            ],
        });

    private static Row Music(MusicToggleButton toggle)
    {
        var previous = new RoundButton("Previous", Icons.Back, Theme.Go);
        var name = new Label("Name", size: FontSize.Heading) { Grow = 1 };
        var next = new RoundButton("Next", Icons.Next, Theme.Go);
        return new("Music") { Components = [new MusicPlayer(previous, name, next, toggle)], Children = [previous, name, next] };
    }

    /// <summary>
    /// The id serves twice: as the caption with spaces, so that "a_b" reads "a b", and unchanged as
    /// the key of the sound.
    /// </summary>
    private static Button Sound(string id)
    {
        var button = new Button(id, id.Replace('_', ' '), Theme.Pay) { TextSize = FontSize.Small, Wide = true };
        // Needs the raw key from SoundLibrary.Effects; the caption with its spaces would not match
        // it.
        button.Get<ButtonClickSoundEffector>().Id = id;
        return button;
    }
}
