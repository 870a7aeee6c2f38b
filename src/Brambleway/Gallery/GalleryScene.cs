/*
 * Sets up the gallery: Show makes a container that holds one park and one window, has it make this
 * class, and puts the tree from Build on the stage. One camera looks at the park, another at the
 * interface with the greeting, the language buttons, the menu button and the window. A tap on a
 * language goes through Greet, which switches the shared fonts and then the greeting.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A small park with something of everything that the engine can do, to try it by hand.</summary>
public sealed class GalleryScene(GalleryPark park, GalleryWindow window, Language language, Fonts fonts)
{
    private static readonly Vector2 InterfacePlace = new(0, 1000);

    private static readonly (SystemLanguage Language, string Name)[] Languages =
    [
        (SystemLanguage.English, "English"),
        (SystemLanguage.Spanish, "Español"),
        (SystemLanguage.Korean, "한국어"),
        (SystemLanguage.Japanese, "日本語"),
        (SystemLanguage.ChineseTraditional, "中文"),
    ];

    private Label greeting = null!;

    public static Scene Show(App game)
    {
        var container = new Container(game.Application).Single<GalleryPark>().Single<GalleryWindow>().Start();
        return game.Stage.Show(container, container.Make<GalleryScene>().Build());
    }

    private SceneObject Build()
    {
        // Made ahead of the tree because two places need the same camera: its own object and the
        // canvas of the screen.
        var camera = new Camera(Layer.Interface) { Order = 10 };
        return new("Gallery")
        {
            Children =
            [
                new("ParkCamera")
                {
                    Position = GalleryPark.At(GalleryPark.Middle, GalleryPark.Middle),
                    Components = [new Camera(Layer.World) { Size = 7, Closest = GalleryCamera.Nearest }, new GalleryCamera()],
                },
                park.Build(),
                new("UICamera") { Layer = Layer.Interface, Position = InterfacePlace, Components = [camera] },
                new Layers("Screen")
                {
                    Layer = Layer.Interface,
                    Components = [new Canvas(camera, PlayScene.ScreenWidth)],
                    Children = [Greeting(), LanguageButtons(), MenuButton(), window.Build()],
                },
            ],
        };
    }

    private Card Greeting()
    {
        greeting = new("Words", size: Letter.Label) { Width = 900, Height = 170 };
        // Needs the label from the line above; the greeting starts in the language that the fonts
        // have now.
        Greet(fonts.Language);
        return new("Greeting") { Pin = new(.5f, 1, 0, -Gaps.L), Children = [greeting] };
    }

    /// <summary>
    /// Each name is set in the typefaces of its own language, so it can be read whichever language
    /// is chosen.
    /// </summary>
    private Row LanguageButtons() => new("Languages")
    {
        Pin = new(.5f, 0, 0, Gaps.L),
        Gap = Gaps.S,
        Children = [.. Languages.Select(choice => new Card(choice.Name)
        {
            Clicked = () => Greet(choice.Language),
            Height = Gaps.Touch,
            Children = [new Label("Words", choice.Name, Letter.Body) { Typefaces = Fonts.Of(choice.Language), Wraps = false }],
        })],
    };

    private RoundButton MenuButton() => new("Menu", Icons.Menu, Theme.Free, 156)
    {
        Pin = new(1, 0, -Gaps.L, 200),
        Clicked = window.Open,
    };

    private void Greet(SystemLanguage chosen)
    {
        // The fonts change first, so that the new text meets the right ones.
        fonts.Language = chosen;
        greeting.Text = language.GetTranslated(Language.Id.HelloBoss, chosen);
    }
}
