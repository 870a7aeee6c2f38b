using System.Numerics;

namespace Art;

public enum Gesture { None, Joy, Nod, ShakeHead, Chew }

/// <summary>The small motions of an animal over time: blinks, breath, ears, tail, glances and gestures.</summary>
public sealed class Life
{
    private const float GazeSpeed = 12;
    private const float HeadTurnSeconds = .16f;

    /// <summary>How far aside something must be for the head to turn there. It turns back later than that, so it doesn't waver.</summary>
    private const float FarAside = .4f;

    private double seconds;
    private Gesture gesture;
    private float gestureSeconds;
    private Vector2 gaze;
    private float attention;
    private int side;
    private float headTurn;

    /// <summary>Where the eyes should look, from -1 to 1 with y downwards; null lets them wander.</summary>
    public Vector2? Target { get; set; }

    public void Start(Gesture started)
    {
        gesture = started;
        gestureSeconds = 0;
    }

    public void Advance(float step)
    {
        seconds += step;
        gestureSeconds += step;
        var share = MathF.Min(1, step * GazeSpeed);
        gaze = Vector2.Lerp(gaze, Target ?? gaze, share);
        attention = float.Lerp(attention, Target == null ? 0 : 1, share);
        if (Target is not { } target)
            side = 0;
        else if (side == 0 || MathF.Abs(target.X) > FarAside)
            side = MathF.Sign(target.X);
        headTurn += Math.Clamp(side - headTurn, -step / HeadTurnSeconds, step / HeadTurnSeconds);
    }

    /// <summary>Animals with different seeds are never in step.</summary>
    public Motion MotionOf(int seed)
    {
        var time = seconds * (.9 + .2 * Noise(seed, 1)) + 40 * Noise(seed, 2);
        var glance = Vector2.Lerp(Glance(seed, time), gaze, attention);
        var idle = new Motion(
            Blink: Pulse(seed, time, every: 3, lasts: .14f) > 0 ? 1 : 0,
            Breath: .5f + .5f * Wave(time / 2.6),
            Wag: 30 * Wave(time * 1.5) * (.3f + .7f * Swell(Pulse(seed + 100, time, every: 6, lasts: 3))),
            Nod: 12 * (Noise(seed, (int)(time / 9)) < .5f ? -1 : 1) * Swell(Pulse(seed + 200, time, every: 9, lasts: 2.2f)),
            Ear: 25 * MathF.Abs(Wave(Pulse(seed + 300, time, every: 5, lasts: .45f))),
            Seconds: (float)(time % 3600),
            GazeX: glance.X,
            GazeY: glance.Y,
            HeadTurn: headTurn);
        return WithGesture(idle, gestureSeconds);
    }

    private Motion WithGesture(in Motion idle, float time) => gesture switch
    {
        Gesture.Joy when time < 1.1f => Joy(idle, time),
        Gesture.Nod when time < .6f => idle with
        {
            Nod = idle.Nod + 12 * Swell(time / .6f),
            EarLag = -20 * Wave(time / .3f) * (1 - time / .6f),
            Squash = .07f * Wave(time / .3f) * (1 - time / .6f),
        },
        Gesture.ShakeHead when time < .9f => idle with
        {
            GazeX = Wave(time / .3f) * Swell(time / .9f),
            Nod = 6 * Wave(time / .3f) * Swell(time / .9f),
            Blink = 1,
        },
        Gesture.Chew when time < 2 => idle with { Chew = Wave(time * 3), Squash = .02f * Wave(time * 3) },
        _ => idle,
    };

    /// <summary>Crouch, hop, land, a smaller hop, land. The ears lag behind the body.</summary>
    private static Motion Joy(in Motion idle, float time)
    {
        float Arc(float from, float to) => time > from && time < to ? MathF.Sin((time - from) / (to - from) * MathF.PI) : 0;
        return idle with
        {
            Joy = 1,
            Wag = 30 * Wave(time * 5),
            Hop = Arc(.14f, .5f) + .55f * Arc(.62f, .9f),
            Squash = .12f * (Arc(0, .16f) + Arc(.48f, .64f)) + .07f * (Arc(.88f, 1.08f) - Arc(.14f, .36f) - Arc(.62f, .78f)),
            EarLag = 25 * (Arc(.1f, .34f) - Arc(.34f, .56f) + Arc(.54f, .78f) - .6f * Arc(.78f, 1)),
        };
    }

    private static Vector2 Glance(int seed, double time)
    {
        var turn = (int)(time / 4);
        var way = new Vector2(Noise(seed + 400, turn) < .5f ? -1 : 1, Noise(seed + 500, turn) * 1.8f - 1);
        return way * Swell(Pulse(seed + 600, time, every: 4, lasts: 2));
    }

    /// <summary>Runs from 0 to 1 once in every period, at a random moment of it; 0 otherwise.</summary>
    private static float Pulse(int seed, double time, float every, float lasts)
    {
        var start = Noise(seed, (int)(time / every)) * (every - lasts) * .6f;
        var share = (float)(time % every - start) / lasts;
        return share is > 0 and < 1 ? share : 0;
    }

    /// <summary>Eases from 0 up to 1, stays there and eases back while the share runs from 0 to 1.</summary>
    private static float Swell(float share)
    {
        var rise = MathF.Min(1, MathF.Min(share, 1 - share) * 5);
        return rise * rise * (3 - 2 * rise);
    }

    private static float Wave(double turns) => (float)Math.Sin(turns * Math.Tau);

    /// <summary>A fixed pseudo-random number from 0 to 1, so that idle motion doesn't use up the game's random numbers.</summary>
    private static float Noise(int seed, int index)
    {
        var bits = (uint)seed * 0x9E3779B1 ^ (uint)index * 0x85EBCA6B;
        bits = (bits ^ bits >> 15) * 0x2C1B3C6D;
        bits = (bits ^ bits >> 12) * 0x297A2D39;
        return (bits >> 8) / (float)(1 << 24);
    }
}
