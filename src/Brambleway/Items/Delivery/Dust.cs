/*
 * Plays one of three clips over one set of parts: ten puffs, six sparks and a parcel of three
 * pieces. Build makes the parts, and the static clips move them by name, so the names in both must
 * agree. Each clip ends by calling Hide, which returns the cloud through Dusts; whoever starts a
 * clip need not end it.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>A dust cloud that bursts, drifts apart and returns to its pool.</summary>
public sealed class Dust(SortingGroup sortingGroup, Animator animator) : Component
{
    private const float Seconds = .8f;

    /// <summary>These cover the centre of the cloud.</summary>
    private const int InnerPuffs = 3;

    private const int Puffs = InnerPuffs + 7;
    private const int Sparks = 6;

    /// <summary>A parcel falls and lands before its lid pops off.</summary>
    private const float ParcelSeconds = .26f;

    /// <summary>Where the parcel stands, below the middle of the piece.</summary>
    private const float Ground = -.3f;

    /// <summary>
    /// Static fields are set from top to bottom: the names must precede NoParcel, and NoParcel the
    /// clips that use it.
    /// </summary>
    private static readonly string[] ParcelParts = ["Shade", "Parcel", "Lid"];
    /// <summary>
    /// Hides the parcel in the clips without one, since its pieces are children of every cloud.
    /// </summary>
    private static readonly Track[] NoParcel = [.. ParcelParts.Select(part => Track.Alpha(part, new(new Key(0, 0))))];
    private static readonly Animation Burst = BurstAfter(0, isRing: false, NoParcel);
    private static readonly Animation Ring = BurstAfter(0, isRing: true, NoParcel);

    /// <summary>
    /// Sets the alpha back to 1, as a reused cloud may have played a clip that hid the parcel. The
    /// lid starts to rise at .22, shortly before the puffs start at .26, and has shrunk away by
    /// .55.
    /// </summary>
    private static readonly Animation Unpacking = BurstAfter(
        ParcelSeconds,
        isRing: false,
        [
            .. ParcelParts.Select(part => Track.Alpha(part, new(new Key(0, 1)))),
            Track.Scale("Shade", new(new(0, .4f), new(.16f, 1), new(ParcelSeconds + .08f, 1), new(ParcelSeconds + .14f, 0))),
            Track.Y("Shade", new(new Key(0, Ground))),
            Track.Y("Parcel", new(new(0, 1, -3), new(.16f, Ground))),
            Squash("Parcel", end: ParcelSeconds + .08f),
            Track.Y("Lid", new(new(0, 1, -3), new(.16f, Ground), new(ParcelSeconds - .04f, Ground), new(ParcelSeconds + .16f, Ground + 1.1f))),
            Track.Rotation("Lid", new(new(ParcelSeconds - .04f, 0), new(ParcelSeconds + .3f, 50))),
            Squash("Lid", end: ParcelSeconds + .22f),
        ]);

    [Inject] private readonly Dusts dusts = null!;

    /// <summary>
    /// Moves the cloud as a whole; the orders of the parts count only within the group.
    /// </summary>
    public int SpriteSortingOrder { get => sortingGroup.Order; set => sortingGroup.Order = value; }

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var group = new SortingGroup();
        var animator = new Animator(("anim_show", Burst), ("anim_ring", Ring), ("anim_parcel", Unpacking));
        return new("Dust")
        {
            Components = [new Dust(group, animator), group],
            Children =
            [
                new("Sprite")
                {
                    // The animator sits one level below Dust, which is why the call at the end of
                    // a clip goes through Parent.
                    Components = [animator],
                    Children =
                    [
                        Part("Shade", "Shade", Art.Dust.Shade, order: -1),
                        Part("Parcel", "Parcel", Art.Dust.Parcel, order: 0),
                        Part("Lid", "Lid", Art.Dust.Lid, Puffs + 2),
                        .. Enumerable.Range(0, Puffs).Select(i => Part($"Puff{i}", "Puff", Art.Dust.Puff, Puffs - i)),
                        .. Enumerable.Range(0, Sparks).Select(i => Part($"Spark{i}", "Spark", Art.Dust.Spark, Puffs + 1)),
                    ],
                },
            ],
        };

        // The key holds the look and not the name, so all ten puffs ask for the same sprite. From
        // back to front come shade, parcel, puffs 9 to 0, sparks and lid.
        SceneObject Part(string name, string look, Action<Pen> draw, int order)
        {
            var sprite = spriteCache.Get(
                $"Dust/{look}", scale => Finish.Render(new(-80, -130, 80, 66), scale, canvas => draw(new(canvas))), ItemLook.Unit, Layer.World);
            return new(name) { Components = [new Picture(sprite) { Order = order }] };
        }
    }

    /// <summary>Begins anew.</summary>
    public void Show() => animator.Play("anim_show");

    /// <summary>Restarts as a ring of small puffs, which leaves the middle in view.</summary>
    public void OpenIntoRing() => animator.Play("anim_ring");

    /// <summary>Begins anew with a parcel that lands and bursts.</summary>
    public void Unpack() => animator.Play("anim_parcel");

    public void Hide() => dusts.Hide(this);

    /// <summary>
    /// The start delays the puffs only. Sparks keep their own times, and the clip is .8 long in any
    /// case, so a later start shortens the flight of the puffs.
    /// </summary>
    private static Animation BurstAfter(float start, bool isRing, params Track[] parcel) => new(Seconds)
    {
        Tracks =
        [
            .. parcel,
            .. Enumerable.Range(0, Puffs).SelectMany(i => Flight(i, start, isRing)),
            .. Enumerable.Range(0, Sparks).SelectMany(Twinkle),
        ],
        Calls = [(Seconds, static sprite => sprite.Parent!.Get<Dust>().Hide())],
    };

    /// <summary>Slim while it falls, flat as it lands; in the end it is gone.</summary>
    private static Track Squash(string part, float end) => Track.Scale(
        part,
        new(new(0, .88f), new(.15f, .92f), new(.2f, 1.16f), new(ParcelSeconds, 1), new(end, 1), new(end + .07f, 0)),
        new(new(0, 1.12f), new(.15f, 1.08f), new(.2f, .78f), new(ParcelSeconds, 1), new(end, 1), new(end + .07f, 0)));

    /// <summary>Out over the ground, and up a little; it shrinks away instead of fading.</summary>
    private static IEnumerable<Track> Flight(int index, float start, bool isRing)
    {
        // Flattens the circle of directions into an ellipse, as seen on the ground.
        const float ground = .62f;
        var isInner = index < InnerPuffs;
        // Three inner puffs lie a third of a turn apart. The outer indices 3 to 9 are seven in a
        // row, so they cover all sevenths of a turn once.
        var (sin, cos) = MathF.SinCos(isInner ? index * MathF.Tau / InnerPuffs : index * MathF.Tau / (Puffs - InnerPuffs) + .3f);
        // In a ring the inner puffs fly farthest, which clears the middle. In a burst they stay
        // within .45, while the outer ones reach 1.05, 1.25 or 1.45.
        var far = (isRing, isInner) switch
        {
            (true, true) => 2,
            (true, false) => 1.6f,
            (false, true) => .45f,
            _ => 1.05f + index % 3 * .2f,
        };
        // Inner puffs of a burst measure 1.1, .98 and .86. The others vary between .34 and .7:
        // index 4 gives 8 % 5 = 3, hence .61.
        var size = isInner && !isRing ? 1.1f - index * .12f : .34f + index * 2 % 5 * .09f;
        var path = $"Puff{index}";
        // Outer puffs vanish at .8, .73 or .66, so that they do not all go at once.
        var end = isInner ? start + .42f : Seconds - index % 3 * .07f;
        return
        [
            Track.X(path, new(new(start, 0, 6 * cos * far), new(end, cos * far, 0))),
            Track.Y(path, new(new(start, 0, 6 * sin * far * ground), new(end, sin * far * ground + .2f, .2f))),
            Track.Scale(path, new(new(start, 0, 12), new(start + .13f, size), new(end, 0, -3))),
        ];
    }

    private static IEnumerable<Track> Twinkle(int index)
    {
        // Steps of 2.4 radians, about 137 degrees, scatter the sparks around the cloud without two
        // sharing a direction.
        var (sin, cos) = MathF.SinCos(index * 2.4f);
        var path = $"Spark{index}";
        // The last spark starts at .3 + 5 * .036 = .48 and is gone .32 later, just as the clip
        // ends.
        var from = .3f + index * .036f;
        return
        [
            Track.X(path, new(new Key(0, cos * .9f))),
            Track.Y(path, new(new(from, sin * .5f + .15f), new(Seconds, sin * .5f + .45f))),
            Track.Scale(path, new(new(from, 0), new(from + .14f, .9f - index % 3 * .2f), new(from + .32f, 0))),
        ];
    }
}
