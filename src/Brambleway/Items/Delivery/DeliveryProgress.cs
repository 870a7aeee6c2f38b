using System.Numerics;
using Art;
using Engine;
using Vesk.Engage;
using Vesk.Touch;

namespace Brambleway;

/// <summary>The delivery countdown over a piece of furniture, clear of the piece and of guests. A tap offers instant delivery.</summary>
public sealed class DeliveryProgress : Clickable
{
    private const float Width = 136;
    private const float Height = 44;

    /// <summary>How far the label moves sideways at most.</summary>
    private const float MostShift = 56 * ItemLook.Unit;

    private const float GapOverPicture = .04f;

    /// <summary>From the balloon of a pet down to its face, and from there to the edge of a label that touches the animal.</summary>
    private const float BalloonToFace = .6f;
    private static readonly Vector2 FaceRoom = new(.75f, .65f);

    private static readonly float[] Shifts = [0, MostShift, -MostShift];

    /// <summary>How far its lower edge lies above the middle of a tall piece at most. It covers no more than the pale piece there.</summary>
    private const float MostHeight = 2;

    /// <summary>Over everything that stands in the park, below the dust of the arrival.</summary>
    private const int Order = 10_000;

    /// <summary>The truck bumps twice, and then pauses.</summary>
    private static readonly Animation Drive = new(1.6f)
    {
        Loops = true,
        Tracks =
        [
            Track.Y("Truck", new(new(0, 0), new(.12f, 5), new(.26f, 0), new(.4f, 7), new(.56f, 0), new(1.6f, 0))),
            Track.Rotation("Truck", new(new(0, 0), new(.12f, 3), new(.26f, -1), new(.4f, -3), new(.56f, 0), new(1.6f, 0))),
        ],
    };

    [Inject] private readonly FastDelivery fastDelivery = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly ScreenCapture.ShowSubject photoShowSubject = null!;
    [Inject] private readonly ScreenCapture.HideSubject photoHideSubject = null!;

    private readonly Progress bar = new(0, Theme.Go, thick: 32) { Inset = new(36, 6, 7, 6), HasInkWords = true };

    private Element container = null!;
    private FurnitureGameObject furnitureGo = null!;
    private Routine? progress;

    public bool IsShown => container.Active;

    /// <summary>In proportion to its size in the usual view.</summary>
    public float Size
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            container.Scale = new(ItemLook.Unit * value);
        }
    } = 1;

    /// <summary>The room that the countdown takes in the world, with its truck and a gap around it.</summary>
    public Vector2 Room => new Vector2(Width + 36, Height + 18) * ItemLook.Unit * Size;

    /// <summary>The middle of the label while it has no neighbours.</summary>
    public Vector2 RestPosition => Object.WorldPosition + new Vector2(Shift, RestHeight);

    /// <summary>How far the label is raised to clear others.</summary>
    public float Rise
    {
        get;
        set
        {
            field = value;
            container.Position = new(Shift, RestHeight + value);
        }
    }

    /// <summary>How far the label lies beside the middle of the piece.</summary>
    private float Shift { get; set; }

    /// <summary>From the middle of the piece.</summary>
    private float RestHeight { get; set; }

    public static SceneObject Build()
    {
        var progress = new DeliveryProgress();
        return new("DeliveryProgress")
        {
            Components = [progress],
            Children =
            [
                progress.container = new Layers("Container")
                {
                    Scale = new(ItemLook.Unit),
                    Width = Width,
                    Height = Height,
                    Components = [new Canvas { Order = Order }, new HitArea(), new TouchSelectable { Tag = Tag.InGameButtonSelectable }],
                    Children =
                    [
                        new Drawing("DeliveryProgress", static (pen, box) => pen.Slab(box, 22, Theme.Paper, 4, 3.5f, .25f)),
                        progress.bar,
                        new Layers("Road")
                        {
                            Width = 62,
                            Height = 62,
                            Pin = new(0, .5f, -22, 4),
                            Components = [new Animator(("anim_drive", Drive))],
                            Children = [new Icon(Icons.Truck, 62) { Name = "Truck" }],
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>Days are shown as hours.</summary>
    public static string Format(double seconds)
    {
        var rest = TimeSpan.FromSeconds(seconds);
        return rest.TotalHours >= 1 ? $"{(int)rest.TotalHours}:{rest:mm\\:ss}" : $"{rest:m\\:ss}";
    }

    /// <summary>Counts down, and notifies the piece when it has arrived.</summary>
    public void StartProgress(FurnitureGameObject piece)
    {
        furnitureGo = piece;
        FadeIn(0);
        Show();
        StartRoutine(ref progress, CountDown());
    }

    /// <summary>Moves the label over the piece, to where it covers the fewest faces.</summary>
    public void ClearFaces(IReadOnlyList<PetGameObject> pets)
    {
        var top = furnitureGo.TouchSelectableSpriteRenderer.WorldExtent.Top - Object.WorldPosition.Y;
        var halfSize = new Vector2(Width, Height) / 2 * ItemLook.Unit * Size;
        RestHeight = MathF.Min(top + GapOverPicture, MostHeight) + halfSize.Y;
        var (best, least) = (0f, int.MaxValue);
        foreach (var shift in Shifts)
        {
            var covered = CountFaces(pets, Object.WorldPosition + new Vector2(shift, RestHeight), halfSize + FaceRoom);
            if (covered < least)
            {
                best = shift;
                least = covered;
            }
        }
        Shift = best;
    }

    /// <summary>Hides it instead while the player lays floors.</summary>
    public void Show() => container.Active = baseEditor.CurrentTab is not TileTab;

    public void Hide() => container.Active = false;

    public void FadeIn(float duration) => Fade(1, duration);

    public override void OnClick()
    {
        base.OnClick();
        fastDelivery.Offer(furnitureGo);
    }

    protected override void Created()
    {
        base.Created();
        Own(tabChangeSubject.Stream.Subscribe(_ => Show()));
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => Show()));
        Own(worldTransitSubject.Stream.Subscribe(_ => Show()));
        Own(photoShowSubject.Stream.Subscribe(_ => Hide()));
        Own(photoHideSubject.Stream.Subscribe(_ => Show()));
    }

    private void Fade(float opacity, float duration)
    {
        var fade = container.FadeTo(opacity, duration);
        if (duration == 0)
            fade.Complete();
    }

    private static int CountFaces(IReadOnlyList<PetGameObject> pets, Vector2 place, Vector2 room)
    {
        var count = 0;
        for (var i = 0; i < pets.Count; i++)
        {
            var distance = Vector2.Abs(pets[i].BalloonPos - new Vector2(0, BalloonToFace) - place);
            if (distance.X < room.X && distance.Y < room.Y)
                count++;
        }
        return count;
    }

    /// <summary>Uses calendar time, so that delivery continues while the game is paused or closed.</summary>
    private IEnumerable<Wait> CountDown()
    {
        for (var rest = furnitureGo.CountDown(); rest > 0; rest = furnitureGo.CountDown())
        {
            // Waits until the next full second, so that the display skips none.
            var wait = (float)(rest - Math.Ceiling(rest) + 1);
            bar.Words = Format(rest);
            bar.Value = furnitureGo.DeliveredShare;
            bar.FillTo(1, (float)rest).By(Easing.Linear);
            yield return Wait.Seconds(wait);
        }
        bar.Words = Format(0);
        bar.Value = 1;
        furnitureGo.OnDeliveryProgressComplete();
    }
}
