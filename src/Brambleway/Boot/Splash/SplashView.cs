/*
 * Assembles the splash: scenery at the back, then title, posts, loading bar and offline dialog on
 * top. Build creates the components that drive these elements, binds the ones that are injected
 * elsewhere, and returns a canvas holding the container that the splash screen switches. The
 * nested types cover what the plain elements lack: a card that fades as a whole and an animal that
 * follows the bar.
 */
using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Builds the splash screen's tree.</summary>
public sealed class SplashView(Container application)
{
    private const string Name = "Brambleway";
    private const float PostWidth = 940;

    private readonly SpriteCache spriteCache = application.Get<SpriteCache>();
    /// <summary>
    /// The elements from here on are fields because two sides need the same objects: Build gives
    /// them to the components that fill them, Post and Loading place them in the tree.
    /// </summary>
    private readonly Image profile = new("Profile") { Width = 132, Height = 132 };
    private readonly Label name = new("Name", size: FontSize.Heading) { Align = 0, Wraps = false, Grow = 1 };
    private readonly Image content = new("Content") { Inset = 0, Mode = ImageMode.Stretched };
    private readonly Label line = new("Line", size: FontSize.Label) { Width = 740, Height = 124 };
    private readonly Progress progress = new(0, Theme.Pay, thick: 40);
    private readonly Label loadingText = new("Text", size: FontSize.Label)
    {
        Color = Theme.Paper,
        Rim = Theme.Pay.Line(),
        Wraps = false,
        Height = 56,
    };

    /// <summary>Also binds the components that other classes inject.</summary>
    public Element Build(Camera camera)
    {
        var artwork = new OutdoorDrawing("Meadow", SplashMeadow.Paint) { Name = "Artwork", IsScenery = true };
        // Passes a function instead of the posts, since the season is not yet known while the tree
        // is built.
        var post = new RandomPost(isWinter => SplashPosts.All(spriteCache, isWinter), profile, name, content, line);
        var text = new LoadingTextView(loadingText);
        var title = new Layers("Heading") { Pin = new(.5f, 1), Width = 1080, Height = 460, Children = [Garland(), Title()] };
        var card = Post(post);
        var posts = new Layers("Posts") { Children = [card] };
        var loading = Loading(text);
        // Gets the layer around the card, not the card: the dialog sets the opacity of the layer,
        // while SplashFitter moves the card within it.
        var offline = OfflineDialog.Build(posts);
        var container = new Layers("Container")
        {
            Components = [new HitArea(), new OpeningSeason(), new SplashFitter(title, card, loading, (Element)offline.Find("Place"))],
            Children = [new WindowEdges(), new Fill("Sky", SplashMeadow.Sky), artwork, title, posts, loading, offline],
        };
        var splash = new BramblewaySplashScreen(container, artwork, progress);
        // The same splash is bound under both types, because NoInternetConnectionDialog asks for
        // the base class and ResumeLoader for the derived one. Two separate objects would not
        // share OnHide.
        application.Instance(splash).Instance<SplashScreen>(splash).Instance(text);
        return new Layers("SplashScreen")
        {
            Components = [new Canvas(camera, PlayScene.ScreenWidth) { FillsWindow = true }, splash],
            Children = [container],
        };
    }

    /// <summary>The letters are laid out on a slight arc.</summary>
    public static Row Title() => new("Title")
    {
        Pin = new(.5f, 1, 0, -70),
        Width = 1060,
        Height = 220,
        Align = .5f,
        Gap = -6,
        Children =
        [
            .. Name.Select((letter, i) =>
            {
                // Distance from the middle of the word. Ten letters run from -4.5 to 4.5, so the
                // first is turned by 10.8 and the last by -10.8. Both are shifted by -52.65, the
                // middle two by only -.65.
                var bow = i - (Name.Length - 1) / 2f;
                return new Label($"{letter}", $"{letter}", i == 0 ? 180 : 154)
                {
                    Color = Theme.Paper,
                    Rim = Brambles.Berry,
                    Wraps = false,
                    Rotation = -bow * 2.4f,
                    AnchoredPosition = new(0, -bow * bow * 2.6f),
                };
            }),
        ],
    };

    /// <summary>Follows the title's arc from below.</summary>
    public static Drawing Garland() => new("TitleGarland", 1080, 280, (pen, box) => pen.At(box.MidX, box.Top, 0, 1, () =>
        Brambles.Draw(new Brush(pen.Canvas), -450, 170, -250, 118, 0, 98, 250, 118, 450, 170)))
    {
        Pin = new(.5f, 1, 0, -160),
    };

    /// <summary>
    /// The hollow fill lies beneath the picture and shows through while RandomPost fades in the
    /// next one.
    /// </summary>
    private PostCard Post(RandomPost post) => new()
    {
        Pin = new(.5f, .5f, 0, -10),
        Width = PostWidth,
        Pad = new(28, 32, 28, 24),
        Gap = Gaps.S,
        Rotation = 1.2f,
        Components = [post, new HiddenUntilPainted()],
        Children =
        [
            new Row("Head")
            {
                Height = 150,
                Gap = Gaps.M,
                Children = [profile, name, new Icon(Icons.Heart, 84)],
            },
            new Layers("Picture")
            {
                Tall = false,
                Height = Posts.Height,
                Children =
                [
                    new Fill("Empty", Theme.Hollow),
                    content,
                    new Drawing("PostFrame", (pen, box) =>
                    {
                        // Covers the corners of the picture.
                        using var frame = Bodies.Round(box.Shrink(-8), 44);
                        // The outline runs 8 outside the picture and is 20 thick, so it overlaps
                        // the straight sides by 2. A corner of the picture is about 51 from the
                        // centre of the arc, within the 34 to 54 that the stroke covers.
                        pen.Line(frame, Theme.Paper, 20);
                        using var edge = Bodies.Round(box, 34);
                        pen.Line(edge, Theme.Text.Opacity(.75f), 4);
                    }),
                ],
            },
            line,
        ],
    };

    private Column Loading(LoadingTextView text) => new("Loading")
    {
        Pin = new(.5f, 0, 0, 44),
        Width = 660,
        Gap = Gaps.S,
        Components = [text, new HiddenUntilPainted()],
        Children =
        [
            new AnimalImage(BreedScriptableDictionary.Key.PomPom, 205, Art.Pose.Walk, Art.Facing.Right)
            {
                Height = 170,
                Components = [new AtTip(progress)],
            },
            progress,
            loadingText,
        ],
    };

    /// <summary>Fades as one picture: otherwise what lies on it would show through.</summary>
    private sealed class PostCard() : Card("Post")
    {
        /// <summary>Beyond its edges, for its shadow.</summary>
        private const float Margin = 40;

        /// <summary>
        /// What BeginFaded returned, kept for EndFaded. Null means that this pass opened no group,
        /// so there is none to close.
        /// </summary>
        private float? opacity;

        protected override void Draw(Painter painter)
        {
            // A fully opaque card needs no group. Otherwise it must open before the base draws, or
            // the card itself would be left out.
            opacity = painter.Opacity < 1 ? painter.BeginFaded(Area.Grow(Margin), 255) : null;
            base.Draw(painter);
        }

        protected override void DrawOver(Painter painter)
        {
            // Has to precede EndFaded, so that what the base draws on top fades along.
            base.DrawOver(painter);
            if (opacity is { } before)
                painter.EndFaded(before);
        }
    }

    /// <summary>Walks along above the end of the bar.</summary>
    private sealed class AtTip(Progress progress) : Component
    {
        /// <summary>
        /// Measured from the middle of the bar: with a width of 660, a value of 0 gives -330, .5
        /// gives 0 and 1 gives 330.
        /// </summary>
        protected override void Updated(float seconds) =>
            ((Element)Object).AnchoredPosition = new((progress.Value - .5f) * progress.Width, 0);
    }
}
