using System.Numerics;
using Engine;
using Vesk.Isometric;
using Vesk.Touch;

namespace Brambleway;

/// <summary>Lies on the path before the first yard, until the land there is bought, and bounces when it is tapped.</summary>
public sealed class BasketBall(SceneObject ball) : Selectable
{
    /// <summary>Over the yard behind it.</summary>
    private const int BallOrder = 9000;

    private const int ShadowOrder = 900;

    /// <summary>Beside the corner of the yard, which lies behind the dock when the game opens.</summary>
    private static readonly Vector2 Cell = new(-10.2f, -14.5f);

    /// <summary>Height and seconds of each bounce.</summary>
    private static readonly (float Height, float Seconds)[] Bounces = [(1.1f, .62f), (.65f, .48f), (.35f, .35f), (.14f, .22f)];

    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject contractCompleteSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    /// <summary>It flies, which shows enough; on so small a thing the edge would be a disc.</summary>
    protected override bool HasOutline => false;

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var look = new ItemLook(spriteCache, "BasketBall", Art.PlayBall.Item);
        var ball = new SceneObject("Ball")
        {
            Children =
            [
                new("Sprite")
                {
                    Position = look.Corner,
                    Components = [new Picture(look.Body) { Order = BallOrder }, new HitArea(), new TouchSelectable { Tag = Tag.InGameButtonSelectable }],
                },
            ],
        };
        return new("BasketBall")
        {
            Position = Isometric.PositionOf(Cell),
            Components = [new BasketBall(ball), new Animator(("anim_empty", new Animation(0)), ("anim_idle", Bounce()))],
            Children =
            [
                new("Shadow") { Position = look.Corner, Components = [new Picture(look.Shadow) { Order = ShadowOrder }] },
                ball,
            ],
        };
    }

    /// <summary>Called by the animation whenever the ball hits the ground.</summary>
    public void PlayBounceSound() => SoundPlayer.PlayOneShotEffect(SoundId.BasketBallBounce);

    protected override void Created()
    {
        base.Created();
        Own(contractCompleteSubject.Stream.Subscribe(_ => Vanish()));

        // In the editor it would count as a selected piece.
        Own(editorTransitSubject.Stream.Subscribe(_ => IsLock = true));
        Own(worldTransitSubject.Stream.Subscribe(_ => IsLock = false));
        Vanish();
    }

    protected override void PlaySelectAnim(float duration)
    {
        base.PlaySelectAnim(duration);
        Object.Get<Animator>().Play("anim_idle");
    }

    protected override void PlayDeselectAnim(float duration)
    {
        base.PlayDeselectAnim(duration);
        Object.Get<Animator>().Play("anim_empty");
        ball.Position = default;
    }

    /// <summary>Deselects itself, so that the next tap bounces it again.</summary>
    private void Rest() => TouchSelectable.Deselect();

    private void Vanish()
    {
        if (Yard.At(Cell) is { } yard && myArea.IsOwn(yard.Id))
            Object.Active = false;
    }

    private static Animation Bounce()
    {
        var keys = new List<Key>();
        var landings = new List<(float, Action<SceneObject>)>();
        var time = 0f;
        var slope = 0f;
        foreach (var (height, seconds) in Bounces)
        {
            var next = 4 * height / seconds;
            keys.Add(new(time, 0, -slope, next));
            keys.Add(new(time + seconds / 2, height));
            time = time + seconds;
            slope = next;
            landings.Add((time, ball => ball.Get<BasketBall>().PlayBounceSound()));
        }
        landings.Add((time, ball => ball.Get<BasketBall>().Rest()));
        keys.Add(new(time, 0, -slope, 0));
        return new(time) { Tracks = [Track.Y("Ball", new([.. keys]))], Calls = landings };
    }
}
