using System.Numerics;
using Art;
using Engine;
using Vesk.Event;
using Vesk.Touch;

namespace Brambleway;

/// <summary>
/// A thing of the scenery answers a click with a short movement and a sound. Until then it is off and costs nothing. A picture that is
/// off is shown only while it moves: it lies over the same thing in a painting.
/// </summary>
/// <param name="unit">The length of a pixel of the drawing in the space of the object's parent.</param>
public sealed class ReactsToClick(Reaction reaction, string sound, float unit = 0) : Component
{
    private const float Seconds = 1;

    [Inject] private readonly TapSubject taps = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TouchSelect touchSelect = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly SnowingPlayer snow = null!;

    private HitArea area = null!;
    private Picture picture = null!;
    private Sprite? summerSprite;
    private bool isHiddenAtRest;
    private float time;
    private (Vector2 Position, float Rotation, Vector2 Scale) rest;
    private (Vector2 Position, float Rotation, Vector2 Scale) shown;

    /// <summary>Where it takes clicks, in the object's space; empty for the opaque parts of its picture.</summary>
    public Vector2[] Shape { get; init; } = [];

    /// <summary>Replaces the picture's own in winter, if it looks different then.</summary>
    public Sprite? WinterSprite { get; init; }

    /// <summary>What else happens.</summary>
    public Action? Reacted { get; init; }

    /// <summary>Some things, such as a fish that leaps now and then, are transparent for a while.</summary>
    private bool IsClickable => touchController.CanTouchScenery && picture.Alpha > 0;

    public static string SoundOf(Reaction reaction) => reaction switch
    {
        Reaction.Rock => SoundId.ToppingPlace,
        Reaction.Swing or Reaction.Flutter => SoundId.ToppingDrop,
        Reaction.Spin => SoundId.SlotMove,
        Reaction.Swell => SoundId.Place,
        _ => SoundId.Talk,
    };

    /// <summary>Moves without a sound.</summary>
    public void Move()
    {
        if (On || reaction == Reaction.None)
            return;
        time = 0;
        rest = shown = (Object.Position, Object.Rotation, Object.Scale);
        On = picture.On = true;
    }

    protected override void Created()
    {
        picture = Object.Get<Picture>();
        summerSprite = picture.Sprite;
        isHiddenAtRest = !picture.On;

        // For the mouse's pointing hand only: a thing behind the scenery is selected first.
        Object.Add(area = new(Shape) { ClickableWhen = () => IsClickable });
        Own(taps.Stream.Where(IsMeant).Subscribe(_ => React()));
        On = false;
    }

    /// <summary>Many details are moved in every frame; one that was not still has the place of the last frame.</summary>
    protected override void LateUpdated(float seconds)
    {
        var place = (Object.Position, Object.Rotation, Object.Scale);
        if (place != shown)
            rest = place;
        if (picture.Sprite?.IsPainted == true)
            time += seconds / Seconds;
        if (time >= 1)
        {
            On = false;
            picture.On = !isHiddenAtRest;
        }
        var shift = reaction.At(MathF.Min(time, 1));
        Object.Position = rest.Position + new Vector2(shift.X, -shift.Y) * unit;
        Object.Rotation = rest.Rotation - shift.Turn;
        Object.Scale = rest.Scale * shift.Size;
        shown = (Object.Position, Object.Rotation, Object.Scale);
    }

    private bool IsMeant(Finger finger) =>
        area.IsEnabled
        && IsClickable
        && touchSelect.FindTapped(finger) == null
        && area.Covers(touchSelect.Camera.WindowToWorld(finger.Position));

    private void React()
    {
        soundPlayer.PlayOneShotEffect(sound);

        // Players click such things many times in a row.
        touchController.LockDoubleTapFor(Seconds);
        if (WinterSprite != null)
            picture.Sprite = snow.IsWinter ? WinterSprite : summerSprite;
        Move();
        Reacted?.Invoke();
    }
}
