using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A rung of the ladder: its medal on the vine, and a card with its reward and the button that claims it.</summary>
public sealed class DecorPointsDialogElement : Row
{
    private const float SmallHeight = 250;
    private const float LargeHeight = 420;
    private const float TrackWidth = 200;

    private static readonly Action<Pen>[] MedalSigns = [Medals.Bronze, Medals.Silver, Medals.Gold];

    private readonly Drawing reached;
    private readonly Card card = new() { Grow = 1 };
    private readonly Layers picture;
    private readonly Button button;
    private readonly Pulse pulse = new(.06f) { On = false };
    private readonly Progress progress = new(0, Tone.Sun, thick: 52) { HasInkWords = true };
    private readonly Seal applied = new() { Pin = new(1, 1, -4, -4) };

    public DecorPointsDialogElement(DecorLadder.Rung rung, GiftGiver gifts, Action claim)
        : base($"Rung{rung.DecorPoints}")
    {
        Rung = rung;
        var isLarge = rung.Medal == DecorLadder.MedalType.Gold;
        var height = isLarge ? LargeHeight : SmallHeight;
        (Height, Pad) = (height, new(0, 0, Gaps.S, 0));
        reached = Track(isReached: true);
        var medal = MedalOf(rung, isLarge ? 210 : 170);
        picture = new("Reward") { Width = isLarge ? 330 : 240, Tall = true, Children = [new Well { Color = Theme.Lawn }] };
        if (isLarge)
            picture.Add(new Rays(Theme.Paper, 330));
        picture.Add(PictureOf(rung.Reward, gifts, isLarge ? 280 : 170));
        var name = gifts.NameOf(rung.Reward)?.Text() ?? "";
        var nameText = new Label("Name", rung.Reward.Amount > 0 ? $"{name} x {rung.Reward.Amount}" : name, FontSize.Label) { Wraps = isLarge };
        button = new("Claim", Language.Id.Claim.Text(), Theme.Pay) { Wide = true, Clicked = claim, Components = [pulse] };
        var offer = new Column("Offer") { Grow = 1, Tall = false, Gap = Gaps.S, Children = [nameText, button, progress] };
        card.Height = height - Gaps.M;
        card.Add(new Row("Content") { Height = height - 56, Gap = Gaps.M, Pad = new(0, 0, Gaps.S, 0), Children = [picture, offer] });
        card.Add(applied);
        Add(new Layers("Track") { Width = TrackWidth, Height = height, Children = [Track(isReached: false), reached, medal] });
        Add(card);
    }

    public DecorLadder.Rung Rung { get; }

    public void UpdateView(int topRecord, bool isRewarded)
    {
        var isReached = topRecord >= Rung.DecorPoints;
        (progress.Active, progress.Value) = (!isReached, (float)topRecord / Rung.DecorPoints);
        progress.Words = $"{topRecord:N0} / {Rung.DecorPoints:N0}";
        var isRewardable = isReached && !isRewarded;
        (reached.Active, applied.Active, button.Active) = (isReached, isRewarded, isRewardable);
        button.IsInteractable = pulse.On = card.IsChosen = isRewardable;
        picture.Opacity = isRewarded ? .6f : 1;
        card.Color = isRewarded ? Theme.Hollow : Rung.Glow == Grade.Normal ? Theme.Paper : Rung.Glow.Color.Light(.65f);
    }

    private static Element PictureOf(Gift gift, GiftGiver gifts, float size) => gift.Amount > 0 && GiftGiver.SignOf(gift.Type) is { } sign
        ? new Icon($"Pile {gift.Type}", pen => Heaps.Draw(pen, sign, size: 1), size)
        : gifts.Picture(gift, size);

    private static Drawing Track(bool isReached) => new($"Vine {isReached}", (pen, box) => Medals.Vine(pen, box, isReached));

    private static Layers MedalOf(DecorLadder.Rung rung, float size) => new("Medal")
    {
        Width = size,
        Height = size,
        Children =
        [
            new Icon(MedalSigns[(int)rung.Medal], size),
            new Card("Points")
            {
                Pin = new(.5f, 0, 0, -30),
                Pad = new(Gaps.S, 8, Gaps.S, 0),
                Wide = false,
                Tall = false,
                Children = [new Label("MedalPointsText", $"{rung.DecorPoints:N0}", FontSize.Small) { Wraps = false }],
            },
        ],
    };
}
