/*
 * Prepares one hidden reaction for each species and heart count, and plays the one that fits the
 * evaluated ice cream. Reaction builds the signs with their animation, under a name made of
 * species and hearts, and Show finds it by that name. Show runs shortly after the picket has
 * popped its hearts, and also sets the guest's pose, mood and gesture. Bonus hearts have no
 * influence, and each kitchen transit hides the reactions again.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>Plays the guest's reaction: a mood, a gesture and signs beside its head, by species and pure hearts.</summary>
public sealed class IceCreamFeedbacks : Component
{
    private const float Seconds = 3;

    /// <summary>By hearts. A dog is never angry with what it gets, only sad.</summary>
    private static readonly Mood[] Moods = [Mood.Angry, Mood.Upset, Mood.Impatient, Mood.Calm, Mood.Happy, Mood.Love];

    /// <summary>The large sign and the small ones around it; cats first, each from 0 to 5 hearts.</summary>
    private static readonly (Action<Pen> Large, Action<Pen>? Small)[][] Signs =
    [
        [
            (Emotes.Storm, null), (Emotes.FishBone, null), (Emotes.Ellipsis, null),
            (Emotes.Fish, Emotes.Star), (Emotes.Note, Emotes.Note), (Emotes.Crown, Emotes.Heart),
        ],
        [
            (Emotes.Rain, null), (Emotes.Drop, null), (Emotes.Question, null),
            (Emotes.Ball, Emotes.Star), (Emotes.Bone, Emotes.Star), (Emotes.Heart, Emotes.Heart),
        ],
    ];

    /// <summary>Where the small signs float to: two for 3 hearts, six for 5.</summary>
    private static readonly (float X, float Y)[] Around = [(-6, -.3f), (-4.9f, .8f), (-7.5f, -1.7f), (-3.7f, .2f), (.2f, -3.6f), (-2.6f, .7f)];

    /// <summary>
    /// Overshoots to 1.25, settles at full size after .5 s, holds until 2.7 s and shrinks to
    /// nothing at the end.
    /// </summary>
    private static readonly Curve Pop = new(new(0, 0, 9), new(.2f, 1.25f), new(.36f, .92f), new(.5f, 1), new(2.7f, 1), new(Seconds, 0));

    [Inject] private readonly Evaluator evaluator = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly GuestFigure guest = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Picket.AdsHeartShowCompleteSubject adsHeartShowCompleteSubject = null!;

    /// <summary>
    /// The position in Signs supplies both numbers: the row is the species' enum value, the column
    /// the hearts.
    /// </summary>
    public static SceneObject Build(KitchenSprites sprites, float x, float y) => new(nameof(IceCreamFeedbacks))
    {
        Position = new(x, y),
        Components = [new IceCreamFeedbacks()],
        Children = [.. Signs.SelectMany((row, species) => row.Select((signs, hearts) => Reaction(sprites, species, hearts)))],
    };

    public void Show()
    {
        var hearts = evaluator.PureRate;
        var isDog = orderPad.Guest.Species == BreedScriptableDictionary.Species.Dog;
        Object.Find($"{orderPad.Guest.Species}{hearts}").Active = true;
        // These last, because GuestFigure stops updating pose and mood while the paw counts as
        // taking, which it does until the next visit.
        guest.Actor.Pose = Pose.Window;
        // A dog with 0 hearts uses entry 1 and is Upset, where a cat would be Angry.
        guest.Actor.Mood = Moods[isDog ? Math.Max(hearts, 1) : hearts];
        if (hearts < 3)
            guest.Actor.Smear = null;
        // 4 or 5 hearts bring joy, 2 or 3 a nod, 0 or 1 a shake of the head.
        if (hearts >= 4)
            guest.Actor.Joy();
        else if (hearts >= 2)
            guest.Actor.Nod();
        else
            guest.Actor.ShakeHead();
    }

    protected override void Created()
    {
        Own(adsHeartShowCompleteSubject.Stream.Subscribe(_ => CallLater(Show, Picket.PayDelay)));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => HideAll()));
    }

    private static SceneObject Reaction(KitchenSprites sprites, int species, int hearts)
    {
        var (large, small) = Signs[species][hearts];
        // 3, 4 and 5 hearts give 2, 4 and 6 places. Below 3 the small sign must stay null, since
        // the range would otherwise be empty or have a negative end, which throws.
        var places = small == null ? [] : Around[..(hearts * 2 - 4)];
        var sway = Curve.Through((0, -18), (.5f, 9), (1.1f, -7), (1.7f, 7), (2.3f, -6), (Seconds, 5));
        // Every small sign starts at (-4.2, -3.9), reaches its own place after .5 s and then
        // drifts on slowly. The track names must equal the names of the children below.
        var tracks = places.SelectMany((place, i) => new[]
        {
            Track.X($"Small{i}", new(new(0, -4.2f, (place.X + 4.2f) * 5), new(.5f, place.X))),
            Track.Y($"Small{i}", new(new(0, -3.9f, (place.Y + 3.9f) * 5), new(.5f, place.Y), new(Seconds, place.Y + (hearts >= 3 ? .4f : -.3f)))),
            Track.Scale($"Small{i}", Pop),
            Track.Rotation($"Small{i}", sway),
        });
        var animation = new Animation(Seconds) { Tracks = [Track.Scale("Large", Pop), Track.Rotation("Large", sway), .. tracks] };
        return new($"{(BreedScriptableDictionary.Species)species}{hearts}")
        {
            Active = false,
            Components = [new Animator(("anim_feedback", animation))],
            Children = [Sign("Large", large, 3.6f), .. places.Select((_, i) => Sign($"Small{i}", small!, 1.1f))],
        };

        SceneObject Sign(string name, Action<Pen> sign, float size) => new(name)
        {
            Components =
            [
                new Picture(sprites.Get($"Emote {Surface.NumberOf(sign)} {size}", FigureOf(sign, size), isOutlined: false))
                {
                    // Size tells the two kinds apart: the large sign (3.6) is drawn over the
                    // guest's body, the small ones (1.1) behind it.
                    Order = GuestStation.GuestOrder + (size > 2 ? 10 : -10),
                },
            ],
        };
    }

    /// <summary>
    /// Only the large sign is set in a thought bubble.
    /// </summary>
    private static Figure FigureOf(Action<Pen> sign, float size) =>
        KitchenSprites.Sized(size > 2 ? pen => Emotes.Thought(pen, sign) : sign, size);

    private void HideAll()
    {
        foreach (var reaction in Object.Children)
            reaction.Active = false;
    }
}
