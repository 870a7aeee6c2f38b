using Engine;

namespace Brambleway;

/// <summary>Shows frames in turns: water, flames, lights.</summary>
public sealed class PictureLoop : Component
{
    private const float FramesPerSecond = 6;

    private Picture picture = null!;
    private float time;

    public Sprite[] Frames
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = [];

    protected override void Created() => picture = Object.Get<Picture>();

    /// <summary>Two fires side by side do not flicker alike.</summary>
    protected override void Enabled() => time = MathF.Abs(Object.WorldPosition.X * .37f);

    protected override void Updated(float seconds)
    {
        time += seconds;
        if (picture.IsSeen)
            Show();
    }

    private void Show()
    {
        if (picture != null)
            picture.Sprite = Frames.Length == 0 ? null : Frames[(int)(time * FramesPerSecond) % Frames.Length];
    }
}
