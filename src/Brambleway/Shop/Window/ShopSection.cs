using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>
/// A title with cards below it; special ones have a colour of their own. A section named after a <see cref="Shop.DeepLink"/> is that
/// link's target.
/// </summary>
public sealed class ShopSection : Column
{
    public const float CardGap = Gaps.M - 4;

    private const float TitleHeight = 72;
    private const float SubtitleHeight = 48;

    private readonly Space besideTitle = new() { Grow = 1 };

    public ShopSection(string name, string title, SKColor color, params Element[] content)
        : base(name)
    {
        Gap = CardGap;
        Heading = new("Heading") { Gap = Gaps.S, Children = [.. TitleOf(title, color), besideTitle] };
        Children = [Heading, .. content];
    }

    /// <summary>What is added here, such as a countdown, stands on the right.</summary>
    public Row Heading { get; }

    public static ShopSection Of(string name, Language.Id title, int columns, params IEnumerable<ShopRow> rows) =>
        new(name, title.Text(), Theme.Normal, Grid(columns, rows.Select(row => row.Card)));

    public static Table Grid(int columns, params IEnumerable<Element> cards) =>
        new("Cards", columns) { Gap = CardGap, FillsHeight = true, Grow = 1, Children = [.. cards] };

    /// <summary>Names one of several kinds of goods that a membership makes cheaper: on a wide page, where more goods are in sight.</summary>
    /// <param name="above">Between the subtitle and the gap above it. A negative distance is for the subtitle that is next to the title.</param>
    public static Row Subtitle(Language.Id kind, float above) => new("Subtitle")
    {
        Height = SubtitleHeight + above,
        Pad = new(0, 0, 0, above),
        Gap = Gaps.S,
        Align = 0,
        Components = [new ShownIn(landscape: true)],
        Children = [new Label("Words", kind.Text(), FontSize.Body) { Wraps = false, Color = Theme.Hint }, DiscountRemark.Build()],
    };

    /// <summary>The board on which the daily deals are shown.</summary>
    public static Panel Deals(IEnumerable<ShopRow> rows) => GoldenBoard("Deals", Grid(3, rows.Select(row => row.Card)));

    /// <summary>For what leads its page.</summary>
    /// <param name="margin">Between the content and the outer edge, of which the white frame takes 18.</param>
    public static Panel GoldenBoard(string name, Element content, float margin = 28) => new(name)
    {
        Color = Theme.Sunny,
        Grow = 1,
        Pad = new(margin, margin + 14, margin, margin),
        Children = [content],
    };

    public ShopSection With(params Element[] besideRibbon)
    {
        foreach (var element in besideRibbon)
            Heading.Add(element);
        return this;
    }

    /// <summary>Colours the page behind it in a wide window, for what leads its page.</summary>
    public ShopSection OnGround(SKColor color)
    {
        const float aboveTitle = 10;
        var ground = new PageGround(color) { Inset = new(0, -PageGround.Margin, 0, -aboveTitle), Components = [new ShownIn(landscape: true)] };
        Add(ground);
        ground.SiblingIndex = 0;
        Add(new Margins());
        return this;
    }

    /// <summary>
    /// Shows the discount of the membership, which lowers the prices below: beside the title, where it can't be taken for that of a button on
    /// the right.
    /// </summary>
    /// <param name="isOnSubtitles">Whether the subtitles show it on a wide page.</param>
    public ShopSection WithDiscount(bool isOnSubtitles = false)
    {
        var remark = DiscountRemark.Build();
        if (isOnSubtitles)
            remark.Add(new ShownIn(landscape: false));
        Heading.Add(remark);
        remark.SiblingIndex = besideTitle.SiblingIndex;
        return this;
    }

    /// <summary>On a wide page, where many sections are in sight at once, only the special ones have a ribbon.</summary>
    private static Element[] TitleOf(string title, SKColor color)
    {
        var ribbon = new Ribbon(title, color, FontSize.Label);
        if (color != Theme.Normal)
            return [ribbon];
        ribbon.Add(new ShownIn(landscape: false));
        var words = new Label("Title", title, FontSize.Heading - 2) { Wraps = false, Height = TitleHeight, Components = [new ShownIn(landscape: true)] };
        return [ribbon, words];
    }

    /// <summary>Between the cards and the sides of the ground.</summary>
    private sealed class Margins : Component
    {
        protected override void Created() => FitToWindow(() =>
            ((ShopSection)Object).Pad = new(Stage.View.IsLandscape ? PageGround.Margin : 0, 0));
    }
}
