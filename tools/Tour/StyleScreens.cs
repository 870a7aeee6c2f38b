/*
 * Composes three sample screens from widgets with fixed words and numbers: a dialog of daily
 * gifts, the display over the park and a level-up celebration. Daily fills its dialog with six
 * cards from Day and a separate one from LastDay. Hud and LevelUp lay pinned elements over one
 * another in Layers, and Hud takes its upper parts from Status and Toast. The methods read no
 * progress of a player and the handlers they pass are empty, so each call returns a new tree that
 * can be shown by itself.
 */
using Art;
using Brambleway;
using Engine;

namespace Tour;

/// <summary>Screens that show how windows are put together; the words stand for those of the game.</summary>
public static class StyleScreens
{
    /// <summary>
    /// The flags tell one story: days 1 to 3 are done, day 4 is today, and 5 and 6 are still to
    /// come. Keep one today, placed after the done days, or the cards contradict each other. Day 7
    /// stands outside the table because LastDay builds a different kind of card.
    /// </summary>
    public static DialogBody Daily() => Windows.Dialog(
        "Daily",
        "Daily Gifts",
        Theme.Love,
        () => { },
        Breeds.Get("Cheese"),
        new Label("Words", "Come back every day!", FontSize.Label),
        new Table("Days", 3)
        {
            Gap = Gaps.M,
            Children =
            [
                Day(1, Currency.Coin, "200", isDone: true),
                Day(2, Currency.Clover, "3", isDone: true),
                Day(3, Currency.Flyer, "2", isDone: true),
                Day(4, Currency.BronzeYarn, "5", isToday: true),
                Day(5, Currency.Coin, "800"),
                Day(6, Currency.Clover, "10"),
            ],
        },
        LastDay(),
        Windows.Answers(
            new Button("Claim", "Claim", Theme.Pay),
            new Button("ClaimTwice", "Claim x2", Theme.Free, Icons.Ad) { TextSize = FontSize.Heading }));

    /// <summary>
    /// A Pin here names a point of the screen in shares from 0 to 1, then an offset from it.
    /// Offsets lead inwards: negative from an edge at 1, positive from an edge at 0. Moving an
    /// element to the opposite edge therefore means turning the sign of its offset as well.
    /// </summary>
    public static Element Hud() => new Layers("Hud")
    {
        Children =
        [
            new Balloon(tail: .35f) { Pin = new(0, 1, 356, -520), Children = [new Label("Words", "So warm here!")] },
            Status(),
            Toast("Your fountain has arrived!"),
            new Column("Left")
            {
                Pin = new(0, 1, Gaps.M, -300),
                Gap = Gaps.XL,
                Children =
                [
                    new RoundButton("Daily", Icons.Gift, Theme.Love) { Caption = "Daily", Badge = -1 },
                    new RoundButton("Tasks", Icons.Task, Tone.Sun) { Caption = "Tasks", Badge = 2 },
                ],
            },
            new Column("Right")
            {
                Pin = new(1, 1, -Gaps.M, -300),
                Gap = Gaps.XL,
                Children =
                [
                    new RoundButton("Menu", Icons.Menu, Theme.Go) { Caption = "Menu" },
                    new RoundButton("Map", Icons.Map, Tone.Mint) { Caption = "Map" },
                    new RoundButton("Album", Icons.Album, Tone.Pink) { Caption = "Album" },
                ],
            },
            new Row("Below")
            {
                Pin = new(0, 0, Gaps.M, Gaps.XL),
                Gap = Gaps.M,
                Children =
                [
                    new RoundButton("Shop", Icons.Shop, Tone.Sun, 156) { Caption = "Shop", Badge = -1 },
                    new RoundButton("Costumes", Icons.Costume, Tone.Lilac, 156) { Caption = "Costumes", Badge = -1 },
                ],
            },
            new RoundButton("Decorate", Icons.Edit, Tone.Mint, 156) { Caption = "Decorate", Pin = new(1, 0, -Gaps.M, Gaps.XL) },
            new PointingHand { Pin = new(0, 0, 260, 120) },
        ],
    };

    /// <summary>
    /// The order is from back to front. The dimmer has to come first, or it would darken the rays,
    /// the confetti and the medal too; the words come last so that nothing covers them.
    /// </summary>
    public static Element LevelUp() => new Layers("LevelUp")
    {
        Children =
        [
            new Dimmer(),
            new Rays(Tone.Sun, 1100),
            new Confetti(40),
            new Medal(13, 360),
            new Sparkles(14) { Width = 700, Height = 500 },
            new Label("Words", "Level up!", FontSize.Shout)
            {
                Color = Theme.Paper,
                Rim = Theme.Free.Line(),
                Pin = new(.5f, .5f, 0, 330),
            },
        ],
    };

    private static Row Status() => new("Status")
    {
        Pin = new(.5f, 1, 0, -Gaps.L),
        Width = 1076,
        Height = 112,
        Gap = Gaps.M,
        Children =
        [
            new Layers("Level")
            {
                // Growing lets the level take the width that the purses and gaps leave of 1076.
                // The bar's inset follows from the row's height: 112 less 30 above and 30 below
                // leaves 52, the bar's thickness, so change these together. The 60 on the left
                // makes room for the medal pinned there.
                Grow = 1,
                Children =
                [
                    new Progress(.64f, Theme.Love, thick: 52) { Words = "640 / 1,000", Inset = new(60, 30, 0, 30) },
                    new Medal(12) { Pin = Pin.Left },
                ],
            },
            Coins(),
            Clovers(),
        ],
    };

    private static Purse Coins() => new("Coins", Currency.Coin, 24_850) { Clicked = static () => { } };

    private static Purse Clovers() => new("Clovers", Currency.Clover, 320) { Clicked = static () => { } };

    /// <summary>
    /// Hangs from the same point at the top as Status, only lower, so a taller Status row needs a
    /// larger offset here.
    /// </summary>
    private static Card Toast(string words) => new("Toast")
    {
        Pin = new(.5f, 1, 0, -176),
        Children =
        [
            new Row { Gap = Gaps.S, Pad = new(6, 2), Children = [new Icon(Icons.Happy, 68), new Label("Words", words), new Space(8)] },
        ],
    };

    /// <summary>
    /// Both flags are off for a day still to come, which gets plain paper and its number. Day 1
    /// with isDone shows "Day 1", fades gift and amount to half and adds a seal as the last child;
    /// day 4 with isToday shows "Today" on a sunny card marked as chosen. The cast gives the two
    /// bracketed lists a type, which the conditional needs before its result can be spread.
    /// </summary>
    private static Card Day(int day, Action<Pen> gift, string amount, bool isDone = false, bool isToday = false) => new($"Day{day}")
    {
        IsChosen = isToday,
        Color = isToday ? Theme.Sunny.Light(.3f) : Theme.Paper,
        Children =
        [
            new Label("Day", isToday ? "Today" : $"Day {day}", FontSize.Small) { Color = isToday ? Theme.Text : Theme.Hint },
            new Icon(gift, 110) { Opacity = isDone ? .5f : 1 },
            new Label("Amount", amount, FontSize.Label) { Opacity = isDone ? .5f : 1 },
            .. isDone ? (Element[])[new Seal()] : [],
        ],
    };

    /// <summary>
    /// The picture is of whichever breed stands first in Breeds.All, so that list must not be
    /// empty.
    /// </summary>
    private static Card LastDay() => new("Day7")
    {
        Color = Theme.Unique.Light(.6f),
        Children =
        [
            new Row
            {
                Gap = Gaps.M,
                Height = 170,
                Children =
                [
                    new Photo("Animal corgi", new Animal(Breeds.All[0], Pose.Sit).Render) { Width = 190 },
                    new Column
                    {
                        Grow = 1,
                        Align = .5f,
                        Children =
                        [
                            new Label("Day", "Day 7", FontSize.Small) { Pin = Pin.Left, Color = Theme.Hint },
                            new Label("Gift", "A new friend!", FontSize.Heading) { Pin = Pin.Left },
                        ],
                    },
                    new Icon(Icons.Gift, 120),
                    new Space(20),
                ],
            },
        ],
    };
}
