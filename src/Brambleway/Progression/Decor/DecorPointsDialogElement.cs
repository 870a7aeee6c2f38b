/*
 * Builds one rung of the decor ladder in the constructor, and after that switches its parts on and
 * off. The row holds a track, with two vines stacked under the medal, and a card with the reward's
 * picture, its name and the claim button. UpdateView brings all of this in line with the two flags
 * it gets, and it has to run before the rung makes sense, because the button is created without
 * words. Claiming itself is left to the action passed in.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A rung of the ladder: its medal on the vine, and a card with its reward and the button that claims it.</summary>
public sealed class DecorPointsDialogElement : Row
{
    private const float SmallHeight = 232;
    private const float LargeHeight = 340;
    private const float TrackWidth = 200;

    /// <summary>
    /// Indexed by the number of the rung's MedalType, so the order here has to match the values of
    /// that enum.
    /// </summary>
    private static readonly Action<Pen>[] MedalSigns = [Medals.Bronze, Medals.Silver, Medals.Gold];

    /// <summary>
    /// Both vines lie on top of each other in the track, and UpdateView leaves one of them active.
    /// </summary>
    private readonly Drawing unreached;
    private readonly Drawing reached;
    private readonly Card card = new() { Grow = 1 };
    private readonly Layers picture;
    private readonly Button button;
    private readonly Pulse pulse = new(.04f) { On = false };
    private readonly AnswersEnter answersEnter = new() { On = false };
    private readonly Seal applied = new() { Pin = new(.5f, .5f) };

    public DecorPointsDialogElement(DecorLadder.Rung rung, GiftLooks looks, Action claim)
        : base($"Rung{rung.DecorPoints}")
    {
        Rung = rung;
        var isLarge = rung.Medal == DecorLadder.MedalType.Gold;
        var height = isLarge ? LargeHeight : SmallHeight;
        Height = height;
        Pad = new(0, 0, Gaps.M, 0);
        unreached = Track(rung, isReached: false);
        reached = Track(rung, isReached: true);
        var medal = MedalOf(rung, isLarge ? 176 : 136);
        var sky = rung.Glow == Grade.Normal ? Tone.Sky.Light(.3f) : rung.Glow.Color;
        // The sky colour is part of the drawing's name, so rungs with different skies get
        // different names.
        picture = new OutdoorDrawing($"Reward {sky}", (pen, box, snow) => GiftScenery.Draw(pen, box, sky, isWinter: snow != null))
        {
            Width = isLarge ? 270 : 200,
            Tall = true,
        };
        picture.Add(looks.Picture(rung.Reward, isLarge ? 210 : 144));
        var name = looks.NameOf(rung.Reward)?.Text() ?? "";
        // Gifts without an amount show the bare name. The no-break space keeps the x and its
        // number on one line when a gold rung's name wraps.
        var nameText = new Label("Name", rung.Reward.Amount > 0 ? $"{name} x\u00A0{rung.Reward.Amount}" : name, FontSize.Label - 2) { Wraps = isLarge };
        button = new("Claim", "", Theme.Pay) { Width = 280, Height = Gaps.Touch, Clicked = claim, Components = [pulse, answersEnter] };
        var offer = new Column("Offer") { Grow = 1, Tall = false, Gap = Gaps.S, Align = .5f, Children = [nameText, button] };
        card.Height = height - Gaps.M;
        card.Add(new Row("Content") { Height = height - 56, Gap = Gaps.M, Pad = new(0, 0, Gaps.M, 0), Children = [picture, offer] });
        button.Add(applied);
        Add(new Layers("Track") { Width = TrackWidth, Height = height, Children = [unreached, reached, medal] });
        Add(card);
    }

    public DecorLadder.Rung Rung { get; }

    /// <summary>From where coins and clovers fly.</summary>
    public Vector2 ButtonPosition => button.WorldPosition;

    /// <summary>Of all rungs that can be claimed, the Enter key claims one.</summary>
    public bool AnswersEnter { set => answersEnter.On = value; }

    /// <summary>
    /// Three states come out of the two flags: not reached (plain vine, dead button), reached but
    /// unclaimed (pulsing button, chosen card), and claimed (seal instead of words, dimmed
    /// picture). A claimed rung is never claimable again, whatever isReached says.
    /// </summary>
    public void UpdateView(bool isReached, bool isRewarded)
    {
        var isRewardable = isReached && !isRewarded;
        reached.Active = isReached;
        applied.Active = isRewarded;
        button.Words = isRewarded ? "" : Language.Id.Claim.Text();
        button.IsInteractable = pulse.On = card.IsChosen = isRewardable;
        picture.Opacity = isRewarded ? .75f : 1;
        unreached.Active = !isReached;
    }

    private static OutdoorDrawing Track(DecorLadder.Rung rung, bool isReached)
    {
        // Picks one of four vine shapes from the points: 700 gives 7 % 4 = 3, and 1250 gives 12 %
        // 4 = 0. Both states of a rung get the same seed.
        var seed = rung.DecorPoints / 100 % 4;
        return new($"Vine {isReached} {seed}", (pen, box, snow) => Trellis.Cane(pen, box, snow, isReached, seed));
    }

    private static Layers MedalOf(DecorLadder.Rung rung, float size) => new("Medal")
    {
        Width = size,
        Height = size,
        Children =
        [
            new Icon(MedalSigns[(int)rung.Medal], size),
            new Card("Points")
            {
                Pin = new(.5f, 0, 0, -28),
                Pad = new(Gaps.S, 8, Gaps.S, 0),
                Wide = false,
                Tall = false,
                Children = [new Label("MedalPointsText", $"{rung.DecorPoints}", FontSize.Small) { Wraps = false }],
            },
        ],
    };
}
