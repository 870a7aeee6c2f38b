/*
 * Lays out the result of an opened box and animates its arrival. The constructor builds the whole
 * card with hidden stars, so it can be prepared unseen while the parcel opens. Play then pops the
 * card up, lets the stars of the grade appear one after another and finally shakes the badge.
 */
using Art;
using Engine;
using Vesk.Animation;
using Vesk.Localize;

namespace Brambleway;

/// <summary>What came out of a box: its grade with stars, its picture and its details.</summary>
public sealed class BoxResultCard : Layers
{
    private const float FirstStarDelay = .5f;
    private const float StarInterval = .3f;
    private const float StarSeconds = .2f;

    /// <summary>
    /// The badge is enlarged by this factor, so its smallest font size is divided by it: after
    /// scaling, the words are no smaller than FontSize.Least.
    /// </summary>
    private const float BadgeScale = 1.5f;

    private readonly Grade grade;
    /// <summary>
    /// Left, middle and right star, inactive until Play. The outer ones lean outwards by 128 / 12,
    /// about 11 degrees.
    /// </summary>
    private readonly Icon[] stars = [Star(0, -128, 104), Star(1, 0, 128), Star(2, 128, 104)];
    private readonly Element badge;

    public BoxResultCard(Grade grade, bool isNew, Element picture, Element[] details)
        : base("Card")
    {
        this.grade = grade;
        Width = 860;
        Tall = false;
        AnchoredPosition = new(0, 290);
        badge = new Flash(Language.Id.NewBadge.Text())
        {
            Name = "NewBadge",
            Active = isNew,
            Scale = new(BadgeScale),
            SmallestWords = FontSize.Least / BadgeScale,
            Pin = new(1, 1, 10, 10),
        };
        Children =
        [
            new Panel
            {
                Gap = Gaps.S,
                Children =
                [
                    new Layers("Stars") { Height = 176, Children = stars },
                    new Layers("Picture") { Height = 500, Children = [Ground(grade), picture, badge] },
                    .. details,
                ],
            },
            new Burst(Tone.Sun, 300) { Name = "Glow", Pin = new(.5f, 1, -250, 130), Active = grade == Grade.Unique },
            new Burst(Tone.Sun, 300) { Name = "Glow", Pin = new(.5f, 1, 250, 130), Active = grade == Grade.Unique },
            new Ribbon(grade.Name.Text(), grade.Color, FontSize.Title + 12) { Pin = new(.5f, 1, 0, 56) },
        ];
    }

    /// <summary>The stars that a grade shows, in the order in which they pop.</summary>
    private int[] StarOrder => grade switch
    {
        Grade.Unique => [0, 2, 1],
        Grade.Rare => [0, 2],
        _ => [1],
    };

    /// <summary>
    /// Call once per card: a second call would halve the distance of the rare stars again.
    /// </summary>
    public void Play(SoundPlayer soundPlayer, AnimationPreset animPreset)
    {
        this.PopUp();
        // Unique stars start at .5, .8 and 1.1 seconds, left and right before the middle; the
        // badge follows at 1.4.
        var delay = FirstStarDelay;
        // The overshoot grows with the grade: the curve peaks at 1.25 for one star and at 1.55 for
        // three.
        var curve = new Curve(new(0, 0, 3.4f), new(.58f, 1.1f + grade.Stars * .15f), new(1, 1));
        foreach (var star in StarOrder.Select(index => stars[index]))
        {
            star.Active = true;
            // The star is active at once but has no size until its delayed tween starts.
            star.Scale = new(0);
            // Without the middle star, the outer two would stand far apart, so they move from 128
            // to 64 on either side.
            if (grade == Grade.Rare)
                star.AnchoredPosition = star.AnchoredPosition with { X = star.AnchoredPosition.X / 2 };
            star.ScaleTo(1, StarSeconds).By(curve).After(delay).InRealTime()
                .OnStart(() => soundPlayer.PlayOneShotEffect(SoundId.RandomFurnitureBoxStar));
            delay += StarInterval;
        }
        // By now delay lies one interval after the start of the last star, so the badge shakes
        // once the stars are out.
        animPreset.ShakeLocalRotationZLongly(badge).After(delay).InRealTime();
    }

    private static Icon Star(int index, float x, float size) =>
        new(Icons.Star, size) { Name = $"Star{index}", AnchoredPosition = new(x, -24), Rotation = -x / 12, Active = false };

    /// <summary>
    /// Clips the rays, which are larger than the picture field, to the area inside its edge.
    /// </summary>
    private static Layers Ground(Grade grade) => new("Ground")
    {
        Children =
        [
            new Well { Color = grade.Color.Light(.4f) },
            new Layers("Light") { Inset = Gaps.S, Clips = true, Children = [new Rays(Theme.Paper, 900)] },
        ],
    };
}
