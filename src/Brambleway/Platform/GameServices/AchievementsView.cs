/*
 * Builds the body of the achievements dialog from entries that the caller has already filled with
 * progress and dates. Build puts a bar with the total above a scrolling list, in which Line makes
 * a card for each entry and State fills in its date or its progress. Entry.IsReached decides the
 * total, the order and the look of a card, so these agree with each other. Nothing is read or
 * stored here, and closing is left to the caller's action.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The list of all achievements, the reached ones first.</summary>
public static class AchievementsView
{
    /// <summary>
    /// The total counts achievements, not percent: with 9 of 18 reached the bar is half full and
    /// says 9/18, however far the others have come.
    /// </summary>
    public static DialogBody Build(Entry[] entries, Action close)
    {
        var reached = entries.Count(entry => entry.IsReached);
        var body = Windows.Dialog(
            "Container",
            Language.Id.Achievements.Text(),
            Theme.Unique,
            close,
            Breeds.Get("Corgi"),
            new Row("Total")
            {
                Gap = Gaps.M,
                Children =
                [
                    new Icon(Icons.Crown, 96),
                    new Progress((float)reached / entries.Length, Theme.Pay, thick: 60)
                    {
                        Grow = 1,
                        HasInkWords = true,
                        Words = $"{reached}/{entries.Length}",
                    },
                ],
            },
            new ScrollList
            {
                Height = 996,
                Pad = new(4, Gaps.S, Gaps.L, Gaps.S),
                HasBar = true,
                BarMargin = 0,
                Children =
                [
                    new Table("Entries", 1)
                    {
                        // False sorts before true, so the reached entries come first. The sort is
                        // stable, which keeps the caller's order within both groups.
                        Gap = Gaps.M,
                        ColumnWidth = 700,
                        Children = [.. entries.OrderBy(entry => !entry.IsReached).Select(Line)],
                    },
                ],
            });
        body.WideWidth = 1860;
        return body;
    }

    /// <summary>
    /// The mark at the end is part of an unreached line too, but inactive there.
    /// </summary>
    private static Card Line(Entry entry) => new(entry.Achievement.Name)
    {
        Color = entry.IsReached ? Theme.Sunny.Mix(Theme.Paper, .45f) : Theme.Paper.Mix(Theme.Hollow, .5f),
        Children =
        [
            new Row
            {
                Height = 144,
                Gap = Gaps.M,
                Pad = new(Gaps.S, 0),
                Children =
                [
                    entry.Achievement.Picture(entry.IsReached),
                    new Column("Words")
                    {
                        Grow = 1,
                        Tall = false,
                        Gap = Gaps.S,
                        Children =
                        [
                            new Label("Title", entry.Achievement.Title.Text(), FontSize.Label) { Align = 0, Wraps = false, Wide = true },
                            State(entry),
                        ],
                    },
                    new Layers("Mark") { Width = 84, Height = 84, Active = entry.IsReached, Children = [new Seal { Pin = new(.5f, .5f) }] },
                ],
            },
        ],
    };

    /// <summary>
    /// Turns percent back into steps of the goal: 40 percent of a goal of 5 fills the bar to .4 and
    /// reads 2/5. Rounding is needed because a percentage such as 33.3 of a goal of 3 gives 0.999
    /// and not 1. A reached entry may have an empty date, which leaves its label blank.
    /// </summary>
    private static Element State(Entry entry) => entry.IsReached
        ? new Label("Date", entry.Date) { Align = 0, Wide = true, Color = Theme.Text }
        : new Progress((float)entry.Progress / 100, Theme.Love, thick: 52)
        {
            HasInkWords = true,
            Words = $"{Math.Round(entry.Progress * entry.Achievement.Goal / 100)}/{entry.Achievement.Goal}",
        };

    /// <summary>Progress is in percent.</summary>
    public sealed record Entry(Achievement Achievement, double Progress, string Date)
    {
        public bool IsReached => Progress >= 100;
    }
}
