using Art;
using Engine;

namespace Brambleway;

/// <summary>A dust cloud that bursts, drifts apart and returns to its pool.</summary>
public sealed class Dust : Component
{
    private const float Seconds = .8f;

    /// <summary>These cover the centre of the cloud.</summary>
    private const int InnerPuffs = 6;

    private const int Puffs = InnerPuffs + 10;

    private static readonly Animation Burst = Puffing(isRing: false);
    private static readonly Animation Ring = Puffing(isRing: true);

    [Inject] private readonly Dusts dusts = null!;

    private SortingGroup sortingGroup = null!;
    private Animator animator = null!;

    public int SpriteSortingOrder { get => sortingGroup.Order; set => sortingGroup.Order = value; }

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var sprite = spriteCache.Get(
            "Dust",
            scale => Finish.Render(new(-60, -60, 60, 60), scale, canvas => Art.Dust.Draw(new Pen(canvas))),
            ItemLook.Unit,
            Layer.World);
        return new("Dust")
        {
            Components = [new Dust(), new SortingGroup()],
            Children =
            [
                new("Sprite")
                {
                    Components = [new Animator(("anim_show", Burst), ("anim_ring", Ring))],
                    Children = [.. Enumerable.Range(0, Puffs).Select(i => Puff(i, sprite))],
                },
            ],
        };
    }

    /// <summary>Begins anew.</summary>
    public void Show() => animator.Play("anim_show");

    /// <summary>Begins anew as a ring of small puffs, which leaves the middle in view.</summary>
    public void OpenIntoRing() => animator.Play("anim_ring");

    public void Hide() => dusts.Hide(this);

    protected override void Created()
    {
        sortingGroup = Object.Get<SortingGroup>();
        animator = Object.Find("Sprite").Get<Animator>();
    }

    private static Animation Puffing(bool isRing) => new(Seconds)
    {
        Tracks = [.. Enumerable.Range(0, Puffs).SelectMany(index => Flight(index, isRing))],
        Calls = [(Seconds, static sprite => sprite.Parent!.Get<Dust>().Hide())],
    };

    private static SceneObject Puff(int index, Sprite sprite) =>
        new($"Puff{index}") { Components = [new Picture(sprite) { Order = Puffs - index }] };

    /// <summary>Out over the ground, and up a little.</summary>
    private static IEnumerable<Track> Flight(int index, bool isRing)
    {
        const float ground = .62f;
        var isInner = index < InnerPuffs;
        var (sin, cos) = MathF.SinCos(isInner ? index * MathF.Tau / InnerPuffs : index * MathF.Tau / (Puffs - InnerPuffs) + .3f);
        var far = isRing ? (isInner ? 2 : 1.6f) : isInner ? .42f : 1 + index % 3 * .2f;
        var size = isRing ? (isInner ? .2f : .36f + index % 2 * .1f) : isInner ? 1.05f : .7f + index % 2 * .25f;
        var path = $"Puff{index}";
        return
        [
            Track.X(path, new(new(0, 0, 6 * cos * far), new(Seconds, cos * far, 0))),
            Track.Y(path, new(new(0, 0, 6 * sin * far * ground), new(Seconds, sin * far * ground + .3f, .2f))),
            Track.Scale(path, new(new(0, .2f, 12), new(.16f, size), new(Seconds, size * .35f, -1))),
            Track.Alpha(path, new(new(0, 1), new(isInner ? .32f : .42f, .95f), new(isInner ? .62f : Seconds, 0))),
        ];
    }
}
