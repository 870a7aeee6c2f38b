using System.Numerics;

namespace Brambleway;

public sealed partial class IceCreamMaker
{
    /// <summary>Lengths are kitchen units; pairs are the bounds of a random value.</summary>
    public sealed record Settings
    {
        public Vector2 IceCreamLocalPos { get; init; } = new(0, -5.9f);

        public Vector2 IceCreamOnMachineLocalPos { get; init; } = new(0, .25f);

        public float CreamWidth { get; init; } = 3.8f;

        public float CreamHeight { get; init; } = 1.3f;

        public Vector2 CreamRandomEulerAngles { get; init; } = new(6, 10);

        public Vector2 CreamRandomX { get; init; } = new(-.06f, .06f);

        public Vector2 NextFloorPutableRate { get; init; } = new(.95f, .99f);

        public float CreamFloorStartY { get; init; } = .35f;

        public float CreamFloorIntervalY { get; init; } = .56f;

        /// <summary>How far above its place a new floor begins.</summary>
        public float MeltingDeltaY { get; init; } = .25f;
    }
}
