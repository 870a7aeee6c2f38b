/*
 * Builds one page that lays out the interface's widgets, colours and icons side by side with
 * captions. Page puts a column over a background; small builder methods supply its rows, and most
 * samples pass through Named, which sets the caption under the piece. The signs of Currency and
 * Icons are found by reflection in SignsOf, while colours and greetings come from the two lists
 * kept here. The click handlers given are empty, so the page can be shown without a game behind
 * it.
 */
using System.Reflection;
using Art;
using Brambleway;
using Engine;
using SkiaSharp;

namespace Tour;

/// <summary>Every widget once, with its name.</summary>
public static class StyleKit
{
    /// <summary>
    /// Kept by hand: a colour added to Theme appears on the page only once it is listed here,
    /// unlike an icon, which SignsOf finds.
    /// </summary>
    private static readonly (string Name, SKColor Color)[] Colors =
    [
        ("Pay", Theme.Pay), ("Free", Theme.Free), ("Close", Theme.Close), ("Go", Theme.Go), ("Love", Theme.Love),
        ("News", Theme.News), ("Normal", Theme.Normal), ("Rare", Theme.Rare), ("Unique", Theme.Unique),
        ("Page", Theme.Page), ("Lawn", Theme.Lawn),
    ];

    private static readonly (SystemLanguage Language, string Words)[] Greetings =
    [
        (SystemLanguage.English, "Hello, 12!"), (SystemLanguage.Spanish, "¡Qué día!"), (SystemLanguage.Korean, "안녕하세요 12"),
        (SystemLanguage.Japanese, "こんにちは12"), (SystemLanguage.ChineseTraditional, "你好，貓咪12"),
    ];

    public static Element Page() => new Layers("Kit")
    {
        Children =
        [
            new Page(Theme.Page),
            new Column
            {
                Pad = Gaps.M,
                Gap = 16,
                Children =
                [
                    Buttons("Button", isOn: true),
                    Buttons("off", isOn: false),
                    Bodies(),
                    Headings(),
                    RoundOnes(),
                    Values(),
                    new Row { Children = [.. SignsOf(typeof(Currency)).Select(sign => Named(sign.Name, new Icon(sign.Draw, 96), 18))] },
                    new Row { Gap = Gaps.S, Children = [.. Colors.Select(color => Named(color.Name, Swatch(color.Color), 18))] },
                    new Row { Gap = Gaps.M, Children = [.. Greetings.Select(Greeting)] },
                    new Table("Icons", 11) { RowGap = 4, Children = [.. SignsOf(typeof(Icons)).Select(BothSizes)] },
                ],
            },
        ],
    };

    /// <summary>
    /// Typefaces come from the greeting's own language and not from the one in use, so all five
    /// scripts can stand in one row. Without wrapping, each greeting stays on a single line.
    /// </summary>
    private static Label Greeting((SystemLanguage Language, string Words) greeting) =>
        new("Greeting", greeting.Words) { Typefaces = Fonts.Of(greeting.Language), Grow = 1, Wraps = false };

    /// <summary>
    /// Page calls this twice, for the enabled and the disabled look. The buttons share the room
    /// equally and the caption is 90 wide whatever its word, so the buttons of both rows line up.
    /// </summary>
    private static Row Buttons(string name, bool isOn) => new()
    {
        Gap = 20,
        Children =
        [
            new Button("Pay", "480", Theme.Pay, Currency.Coin) { Grow = 1, IsInteractable = isOn },
            new Button("Free", "Free", Theme.Free, Icons.Ad) { Grow = 1, IsInteractable = isOn },
            new Button("Close", "Not now", Theme.Close) { Grow = 1, IsInteractable = isOn },
            new Button("Go", "Visit", Theme.Go) { Grow = 1, IsInteractable = isOn },
            new Label("Name", name, 24) { Width = 90 },
        ],
    };

    private static Row Bodies() => new()
    {
        Gap = 20,
        Children =
        [
            Named("Panel", new Panel { Height = 150 }),
            Named("Card", new Card { Height = 150, Children = [new Seal()] }),
            Named("Card IsChosen", new Card { Height = 150, IsChosen = true, Children = [new Flash("-25%")] }),
            Named("Well", new Well { Height = 150 }),
            Named("Balloon", new Balloon { Children = [new Label("Words", "Hello!")] }),
        ],
    };

    /// <summary>
    /// The shares weigh the pieces against each other: of 1.6 + 2.4 + .7 = 4.7 parts, the ribbon
    /// has about a third and the tabs about half.
    /// </summary>
    private static Row Headings() => new()
    {
        Gap = Gaps.M,
        Children =
        [
            Named("Ribbon", new Ribbon("Ribbon", Tone.Coral), share: 1.6f),
            Named("Tabs", new Tabs("Tabs", ("Chairs", Icons.Chair), ("Fences", Icons.Fence), ("Tiles", Icons.Tile)), share: 2.4f),
            Named("Stars", new Stars(2, 3, 50), share: .7f),
        ],
    };

    private static Row RoundOnes() => new()
    {
        Gap = Gaps.M,
        Children =
        [
            Named("RoundButton", new RoundButton("Shop", Icons.Shop, Tone.Sun)),
            Named("off", new RoundButton("Off", Icons.Shop, Tone.Sun) { IsInteractable = false }),
            Named("CloseButton", new CloseButton(() => { })),
            Named("Badge", new Badge(-1)),
            Named("Toggle on", new Toggle("On", true)),
            Named("Toggle off", new Toggle("Off", false)),
        ],
    };

    /// <summary>
    /// The bar's fill and its words are set separately, so .64 and "64 / 100" must be changed
    /// together.
    /// </summary>
    private static Row Values() => new()
    {
        Gap = Gaps.M,
        Children =
        [
            Named("Progress", new Progress(.64f, Theme.Pay) { Words = "64 / 100" }),
            Named("Price", new Price(Currency.Coin, "480")),
            Named("Purse", new Purse("Clovers", Currency.Clover, 320) { Clicked = static () => { } }, share: 1.5f),
            Named("Input", new Input("Name", "Biscuit")),
        ],
    };

    private static Drawing Swatch(SKColor color) =>
        new($"Swatch {color}", (pen, box) => pen.Slab(box, 20, color, 7, 3.5f, .15f)) { Height = 52 };

    /// <summary>
    /// One drawing serves both icons, so a sign that is hard to read at 32 shows up beside its
    /// larger self at 60.
    /// </summary>
    private static Column BothSizes((string Name, Action<Pen> Draw) sign) => Named(
        sign.Name, new Row { Wide = false, Gap = 4, Children = [new Icon(sign.Draw, 60), new Icon(sign.Draw, 32)] }, 18);

    /// <summary>
    /// The share becomes the column's Grow, so it matters only relative to the other pieces in the
    /// row. The caption does not wrap, which is why the crowded rows of signs and swatches pass 18
    /// in place of the usual 22.
    /// </summary>
    private static Column Named(string name, Element piece, float size = 22, float share = 1) => new($"{name} piece")
    {
        Grow = share,
        Gap = 4,
        Align = 1,
        Children = [piece, new Label("Name", name, size) { Color = Theme.Hint, Wraps = false }],
    };

    /// <summary>A new icon appears on the page automatically.</summary>
    private static IEnumerable<(string Name, Action<Pen> Draw)> SignsOf(Type type)
    {
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            // GetValue takes null because the fields are static. The pattern passes over empty
            // fields and values of other types, so whatever is listed can be drawn.
            if (field.GetValue(null) is Action<Pen> draw)
                yield return (field.Name, draw);
        }
        // Property getters turn up among these methods too, but they have no parameters and fail
        // the test below.
        foreach (var method in type.GetMethods(BindingFlags.Public | BindingFlags.Static))
        {
            // Exactly one parameter, of type Pen, is accepted; a method taking a Pen and a colour
            // is passed over. A match must return void, because CreateDelegate throws when the
            // method does not fit the delegate.
            if (method.GetParameters() is [{ ParameterType: var only }] && only == typeof(Pen))
                yield return (method.Name, method.CreateDelegate<Action<Pen>>());
        }
    }
}
