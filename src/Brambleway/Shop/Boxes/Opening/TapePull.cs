namespace Brambleway;

/// <summary>How far a leftward drag has pulled a parcel's tape. Distances are world units of the interface camera.</summary>
public sealed class TapePull
{
    private const int LastFrame = 2;
    private const float XDeltaMax = -6;
    private const float XPerFrame = XDeltaMax / (LastFrame + 2);

    private float xDelta;

    public int Frame => Math.Min((int)(xDelta / XPerFrame), LastFrame);

    public bool IsOff => Frame == LastFrame;

    /// <summary>From 0 to 1, without the steps of <see cref="Frame"/>.</summary>
    public float Share => MathF.Min(1, xDelta / (XPerFrame * LastFrame));

    /// <summary>Ignores moves to the right.</summary>
    public void Move(float x) => xDelta += MathF.Min(0, x);

    public void Reset() => xDelta = 0;
}
