using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The catalog's entries of one unlock level. Its heading stays in sight while they scroll past.</summary>
public sealed class CatalogElementGroup : Column
{
    private const float HeadingHeight = 96;

    /// <summary>Entries that scroll below the heading are covered so far, and then fade over the rest of this way.</summary>
    private const float FadeHeight = 120;
    private const float CoveredShare = .45f;

    private readonly CatalogListElement[] elements;
    private readonly Table cards;
    private readonly Drawing fade = new("Fade", PaintFade)
    {
        AnchorMin = new(0, 0),
        AnchorMax = new(1, 0),
        Pivot = new(.5f, 1),
        SizeDelta = new(0, FadeHeight),
    };

    private readonly Progress ownCount = new(0, Theme.Pay) { Name = "OwnCount", Width = 360 };
    private readonly Label ownWords = new("OwnWords", size: FontSize.Label) { Wraps = false };
    private readonly Layers ground;
    private readonly Layers heading;

    public CatalogElementGroup(int requiredLevel, CatalogListElement[] elements)
        : base($"Level{requiredLevel}")
    {
        this.elements = elements;
        var words = new Row("Words") { Gap = Gaps.M, Align = 0, Children = [new Ribbon($"Lv. {requiredLevel}", Theme.Go), ownCount, ownWords] };
        ground = new("Ground") { Inset = new(-Gaps.L, 0, -Gaps.L, -Gaps.L), Children = [new Fill("Cover", Ground), fade] };
        heading = new("Heading") { Floats = true, Pin = Pin.Top, Wide = true, Height = HeadingHeight, Children = [ground, words] };
        Pad = new(0, 0, 0, HeadingHeight + Gaps.M);
        Components = [new Follower(this)];
        cards = new("Cards", columns: 4)
        {
            ColumnWidth = 264,
            MostColumns = 10,
            Gap = Gaps.M,
            Children = [.. elements.Select(element => element.Build())],
        };
        Children = [cards, heading];
    }

    /// <summary>The page's colour, which covers the entries behind the heading.</summary>
    public static SKColor Ground => Theme.Go.Mix(Theme.Paper, .6f);

    /// <summary>Returns how many entries are owned.</summary>
    public int Refresh()
    {
        var owned = elements.Count(element => element.Refresh() == Ownership.Own);
        ownCount.Value = (float)owned / elements.Length;
        ownWords.Text = $"{owned}/{elements.Length}";
        return owned;
    }

    private static void PaintFade(Pen pen, SKRect box)
    {
        var covered = box.Height * CoveredShare;
        using var strip = Paths.Rect(box.Left, box.Top + covered, box.Width, box.Height - covered, 0);
        pen.Rect(box.Left, box.Top, box.Width, covered, 0, Ground);
        pen.Fill(strip, Ground, Ground.WithAlpha(0));
    }

    /// <summary>The heading stops above the last row and leaves with it, so that it never stands over nothing.</summary>
    private void Follow()
    {
        var room = MathF.Max(0, cards.Height - ((Element)cards.Children[^1]).Height);
        var passed = MathF.Min(room, StickySide.Passed(this, heading));
        fade.Opacity = MathF.Min(1, (room - passed) / FadeHeight);
        heading.AnchoredPosition = new(0, -passed);
        ground.Opacity = MathF.Min(1, passed / Gaps.M);
    }

    private sealed class Follower(CatalogElementGroup group) : Component
    {
        protected override void LateUpdated(float seconds) => group.Follow();
    }
}
