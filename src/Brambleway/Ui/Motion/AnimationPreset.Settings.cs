using System.Numerics;
using Brambleway;
using Engine;

namespace Vesk.Animation;

public sealed partial class AnimationPreset
{
    /// <summary>
    /// Default durations and curves. A curve maps time to progress; one that ends at 0 returns the value to its start.
    /// </summary>
    public sealed record Settings
    {
        /// <summary>How long menus and panels slide.</summary>
        public float Duration { get; init; } = .3f;

        /// <summary>Out and back once.</summary>
        public Curve InvertedU { get; init; } = new(new(0, 0, 4), new(.5f, 1), new(1, 0, -4));

        /// <summary>For objects that scale in.</summary>
        public Curve ShowUp { get; init; } = PopTweens.Curve;

        /// <summary>Two flashes.</summary>
        public Curve DigitBlink { get; init; } = new(new(0, 0), new(.22f, 1), new(.5f, .15f), new(.74f, 1), new(1, 0));

        public Curve Jelly { get; init; } = new(
            new(0, 0, 6), new(.16f, 1), new(.36f, -.62f), new(.56f, .34f), new(.76f, -.14f), new(1, 0));

        public Curve HighLightAndHide { get; init; } = new(new(0, 0), new(.35f, -.3f), new(.5f, -.3f), new(1, 1, 2.4f));

        /// <summary>Swings out like a bell.</summary>
        public Curve ShakeLongly { get; init; } = new(
            new(0, 0, 12),
            new(.1f, 1),
            new(.25f, -.9f),
            new(.4f, .72f),
            new(.55f, -.5f),
            new(.7f, .3f),
            new(.85f, -.12f),
            new(1, 0));

        public Vector2 PunchScale { get; init; } = new(.1f);

        public float PunchDuration { get; init; } = .25f;

        /// <summary>Units of the world.</summary>
        public float JumpJumpPower { get; init; } = .3f;

        public int JumpNumOfJump { get; init; } = 2;

        public float JumpDuration { get; init; } = .6f;

        public float BlinkFrom { get; init; }

        public float BlinkTo { get; init; } = 1;

        public float BlinkDuration { get; init; } = .9f;

        public float JellyYEndValueY { get; init; } = 1.18f;

        public float JellyYDuration { get; init; } = .55f;

        public float HighLightAndHideDuration { get; init; } = .45f;

        /// <summary>In degrees, like the following values.</summary>
        public float HighLightAndHideRotation { get; init; } = -24;

        public Curve HighLightAndHideRotationCurve { get; init; } = new(new(0, 0), new(.4f, -.35f), new(1, 1, 2));

        public float ShakeRotationZLonglyTo { get; init; } = 10;

        public float ShakeRotationZLonglyDuration { get; init; } = .8f;
    }
}
