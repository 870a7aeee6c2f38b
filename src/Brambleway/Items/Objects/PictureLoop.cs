using Engine;

namespace Brambleway;

/// <summary>Loops animation frames, such as water, flames and lights.</summary>
public sealed class PictureLoop : Component
{
    private const float FramesPerSecond = 6;

    private Picture? picture;
    private float time;

    public Sprite[] Frames
    {
        get;
        set
        {
            field = value;
            picture?.Sprite = value.FirstOrDefault();
        }
    } = [];

    protected override void Created()
    {
        picture = Object.Get<Picture>();
        picture.Sprite = Frames.FirstOrDefault();
    }

    /// <summary>Offsets the phase, so that neighbouring fires do not flicker in sync.</summary>
    protected override void Enabled() => time = MathF.Abs(Object.WorldPosition.X * .37f);

    protected override void Updated(float seconds)
    {
        if (Frames.Length == 0)
            return;
        time = (time + seconds) % (Frames.Length / FramesPerSecond);
        if (picture!.IsSeen)
            picture.Sprite = Frames[(int)(time * FramesPerSecond) % Frames.Length].After(picture.Sprite);
    }
}
