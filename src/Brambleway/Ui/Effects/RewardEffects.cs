using System.Numerics;
using Brambleway;
using Engine;
using Vesk.Tween;

namespace Vesk.Effect;

/// <summary>
/// Flies icons through the park, from where a reward was earned to its receiver. The setters apply to the next play only.
/// </summary>
public class RewardEffects : Component
{
    private const float ArrivePunch = .1f;
    private const float ArriveSeconds = .2f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Random random = null!;

    private Pool<RewardEffect> pool = null!;
    private Flight next = Flight.Straight;

    /// <summary>The initial pool size; the pool grows when all icons are in use.</summary>
    protected virtual int PoolSize => 20;

    /// <summary>The chance is in percent, for each icon.</summary>
    public RewardEffects SetArriveSoundId(string id, int playProb = 100) =>
        Set(next with { ArriveSoundId = id, ArriveSoundPlayProb = playProb });

    /// <summary>Every icon leaves in a direction of its own.</summary>
    public RewardEffects SetRandomizeHandleAAngle(float least, float most) =>
        Set(next with { Leave = next.Leave with { Least = least, Most = most } });

    public RewardEffects SetHandleBRate(float rate) => Set(next with { Arrive = next.Arrive with { Rate = rate } });

    /// <summary>Whether the icons keep flying while game time is paused.</summary>
    public RewardEffects SetUpdate(bool update) => Set(next with { IsInRealTime = update });

    public RewardEffects SetSpinning() => Set(next with { IsSpinning = true });

    public RewardEffects SetOnFirstDoPathComplete(Action callback) => Set(next with { FirstArrived = callback });

    /// <summary>Takes world positions. The icons leave one after another within the spawn duration.</summary>
    public void Play(
        Vector2 from, Vector2 to, float moveDuration, float spawnDuration, int amount, Sprite sprite, int sortingOrder = 0)
    {
        var flight = next;
        next = Flight.Straight;
        for (var i = 0; i < amount; i++)
        {
            var icon = pool.Spawn();
            icon.Show(sprite, sortingOrder);
            if (flight.IsSpinning)
                icon.Spin(i);
            icon.Object.WorldPosition = from;
            var (leave, arrive) = (flight.Leave.Draw(random), flight.Arrive.Draw(random));
            var isFirst = i == 0;
            icon.Object
                .DOBezierPath(to, leave, flight.Leave.Rate, arrive, flight.Arrive.Rate, moveDuration)
                .After(spawnDuration / amount * i)
                .InRealTime(flight.IsInRealTime)
                .OnEnd(() => Arrive(icon, flight, isFirst));
        }
    }

    protected override void Created() => pool = new(Object, MakeIcon, PoolSize);

    protected virtual SceneObject MakeIcon() => new("Icon") { Components = [new Picture(), new RewardEffect()] };

    private RewardEffects Set(Flight flight)
    {
        next = flight;
        return this;
    }

    private void Arrive(RewardEffect icon, Flight flight, bool isFirst)
    {
        if (isFirst)
            flight.FirstArrived?.Invoke();
        if (flight.ArriveSoundId != "" && flight.ArriveSoundPlayProb >= random.Next(1, 101))
            soundPlayer.PlayOneShotEffect(flight.ArriveSoundId);
        icon.StopSpinning();
        icon.Object.Punch(ArrivePunch, ArriveSeconds).InRealTime().OnEnd(() => pool.Despawn(icon));
    }

    private sealed record Flight(Handle Leave, Handle Arrive)
    {
        public static readonly Flight Straight = new(new(0, 0, 1), new(0, 0, 1));

        public string ArriveSoundId { get; init; } = "";

        public int ArriveSoundPlayProb { get; init; }

        public bool IsSpinning { get; init; }

        public bool IsInRealTime { get; init; }

        public Action? FirstArrived { get; init; }
    }

    /// <summary>A Bézier handle: its angle from the straight line, and its length.</summary>
    private readonly record struct Handle(float Least, float Most, float Rate)
    {
        public float Draw(Random random) => Least == Most ? Least : Least + (Most - Least) * random.NextSingle();
    }
}
