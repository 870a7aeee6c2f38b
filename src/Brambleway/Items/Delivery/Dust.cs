using Art;
using Engine;

namespace Brambleway;

/// <summary>A dust cloud that bursts, drifts apart and returns to its pool.</summary>
public sealed class Dust : Component
{
    private const float Seconds = .8f;

    /// <summary>These cover the centre of the cloud.</summary>
    private const int InnerPuffs = 3;

    private const int Puffs = InnerPuffs + 7;
    private const int Sparks = 6;

    /// <summary>A parcel falls and lands before it bursts.</summary>
    private const float ParcelSeconds = .26f;

    private static readonly Track NoParcel = Track.Alpha("Parcel", new(new Key(0, 0)));
    private static readonly Animation Burst = BurstAfter(0, isRing: false, NoParcel);
    private static readonly Animation Ring = BurstAfter(0, isRing: true, NoParcel);

    private static readonly Animation Unpacking = BurstAfter(
        ParcelSeconds,
        isRing: false,
        Track.Alpha("Parcel", new(new(0, 0, 30), new(.05f, 1), new(ParcelSeconds + .04f, 1), new(ParcelSeconds + .1f, 0))),
        Track.Y("Parcel", new(new(0, .9f, -3), new(.16f, -.45f))),
        Track.Scale(
            "Parcel",
            new(new(0, .85f), new(.15f, .9f), new(.21f, 1.2f), new(ParcelSeconds, .95f), new(ParcelSeconds + .1f, 1.3f)),
            new(new(0, 1.15f), new(.15f, 1.1f), new(.21f, .75f), new(ParcelSeconds, 1.1f), new(ParcelSeconds + .1f, 1.3f))));

    [Inject] private readonly Dusts dusts = null!;

    private SortingGroup sortingGroup = null!;
    private Animator animator = null!;

    public int SpriteSortingOrder { get => sortingGroup.Order; set => sortingGroup.Order = value; }

    public static SceneObject Build(SpriteCache spriteCache)
    {
        return new("Dust")
        {
            Components = [new Dust(), new SortingGroup()],
            Children =
            [
                new("Sprite")
                {
                    Components = [new Animator(("anim_show", Burst), ("anim_ring", Ring), ("anim_parcel", Unpacking))],
                    Children =
                    [
                        Part("Parcel", "Parcel", Art.Dust.Parcel, order: 0),
                        .. Enumerable.Range(0, Puffs).Select(i => Part($"Puff{i}", "Puff", Art.Dust.Draw, Puffs - i)),
                        .. Enumerable.Range(0, Sparks).Select(i => Part($"Spark{i}", "Spark", Art.Dust.Spark, Puffs + 1)),
                    ],
                },
            ],
        };

        SceneObject Part(string name, string look, Action<Pen> draw, int order)
        {
            var sprite = spriteCache.Get(
                $"Dust/{look}", scale => Finish.Render(new(-64, -112, 64, 60), scale, canvas => draw(new(canvas))), ItemLook.Unit, Layer.World);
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

    protected override void Created()
    {
        sortingGroup = Object.Get<SortingGroup>();
        animator = Object.Find("Sprite").Get<Animator>();
    }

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

    /// <summary>Out over the ground, and up a little; it shrinks away instead of fading.</summary>
    private static IEnumerable<Track> Flight(int index, float start, bool isRing)
    {
        const float ground = .62f;
        var isInner = index < InnerPuffs;
        var (sin, cos) = MathF.SinCos(isInner ? index * MathF.Tau / InnerPuffs : index * MathF.Tau / (Puffs - InnerPuffs) + .3f);
        var far = isRing ? (isInner ? 2 : 1.6f) : isInner ? .45f : 1.05f + index % 3 * .2f;
        var size = isInner && !isRing ? 1.1f - index * .12f : .34f + index * 2 % 5 * .09f;
        var (path, end) = ($"Puff{index}", isInner ? start + .42f : Seconds - index % 3 * .07f);
        return
        [
            Track.X(path, new(new(start, 0, 6 * cos * far), new(end, cos * far, 0))),
            Track.Y(path, new(new(start, 0, 6 * sin * far * ground), new(end, sin * far * ground + .2f, .2f))),
            Track.Scale(path, new(new(start, 0, 12), new(start + .13f, size), new(end, 0, -3))),
        ];
    }

    private static IEnumerable<Track> Twinkle(int index)
    {
        var (sin, cos) = MathF.SinCos(index * 2.4f);
        var (path, from) = ($"Spark{index}", .3f + index * .036f);
        return
        [
            Track.X(path, new(new Key(0, cos * .9f))),
            Track.Y(path, new(new(from, sin * .5f + .15f), new(Seconds, sin * .5f + .45f))),
            Track.Scale(path, new(new(from, 0), new(from + .14f, .9f - index % 3 * .2f), new(from + .32f, 0))),
        ];
    }
}
