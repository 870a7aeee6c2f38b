using System.Numerics;
using Art;
using Engine;
using Vesk.Engage;
using Vesk.Isometric;
using Vesk.Touch;

namespace Brambleway;

/// <summary>The delivery countdown at the front edge of a piece of furniture, where it hides no guests. A tap offers instant delivery.</summary>
public sealed class DeliveryProgress : Clickable
{
    /// <summary>The room that a countdown takes in the world, with its truck and a gap around it.</summary>
    public static readonly Vector2 Room = new Vector2(Width + 36, Height + 18) * ItemLook.Unit;

    private const float Width = 172;
    private const float Height = 54;

    /// <summary>How far the label moves sideways at most.</summary>
    private const float MostShift = 40 * ItemLook.Unit;

    /// <summary>From the balloon of a pet down to its face, and from there to the label's middle where it covers the face.</summary>
    private const float BalloonToFace = .6f;
    private static readonly Vector2 FaceRoom = new Vector2(Width, Height) / 2 * ItemLook.Unit + new Vector2(.4f, .3f);

    private static readonly float[] Shifts = [0, MostShift, -MostShift];

    /// <summary>How far the label's middle lies above the front corner of the piece, so that what stands before the piece stays in sight.</summary>
    private const float AboveCorner = .3f;

    /// <summary>How far it lies below the middle of a small piece, which it would hide.</summary>
    private const float LeastDrop = .3f;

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
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly ScreenCapture.ShowSubject photoShowSubject = null!;
    [Inject] private readonly ScreenCapture.HideSubject photoHideSubject = null!;

    private readonly Progress bar = new(0, Theme.Go, thick: 38) { Inset = new(46, 8, 10, 8), HasInkWords = true };

    /// <summary>Shows on the ground where the piece will stand.</summary>
    private readonly Line footprint = new()
    {
        Order = ItemTemplates.ShadowOrder + 1,
        Width = .09f,
        Dash = new(.34f, .22f),
        Tint = Theme.Go,
    };

    private Element container = null!;
    private FurnitureGameObject furnitureGo = null!;
    private Routine? progress;

    public bool IsShown => container.Active;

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
                new("Footprint") { Components = [progress.footprint] },
                progress.container = new Layers("Container")
                {
                    Scale = new(ItemLook.Unit),
                    Width = Width,
                    Height = Height,
                    Components = [new Canvas { Order = Order }, new HitArea(), new TouchSelectable { Tag = Tag.InGameButtonSelectable }],
                    Children =
                    [
                        new Drawing("DeliveryProgress", static (pen, box) => pen.Slab(box, 27, Theme.Paper, 5, 4, .25f)),
                        progress.bar,
                        new Layers("Road")
                        {
                            Width = 76,
                            Height = 76,
                            Pin = new(0, .5f, -24, 5),
                            Components = [new Animator(("anim_drive", Drive))],
                            Children = [new Icon(Icons.Truck, 76) { Name = "Truck" }],
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>Days are shown as hours.</summary>
    public static string Format(double seconds)
    {
        var rest = TimeSpan.FromSeconds(Math.Ceiling(seconds));
        return rest.TotalHours >= 1 ? $"{(int)rest.TotalHours}:{rest:mm\\:ss}" : $"{rest:m\\:ss}";
    }

    /// <summary>Counts down, and notifies the piece when it has arrived.</summary>
    public void StartProgress(FurnitureGameObject piece)
    {
        furnitureGo = piece;
        MarkFootprint();
        FadeIn(0);
        Show();
        StartRoutine(ref progress, CountDown());
    }

    /// <summary>Moves the label to where it covers the fewest faces.</summary>
    public void ClearFaces(IReadOnlyList<PetGameObject> pets)
    {
        var (best, least) = (0f, int.MaxValue);
        foreach (var shift in Shifts)
        {
            var covered = CountFaces(pets, Object.WorldPosition + new Vector2(shift, RestHeight));
            if (covered < least)
            {
                best = shift;
                least = covered;
            }
        }
        Shift = best;
    }

    /// <summary>To be called when the piece is turned.</summary>
    public void MarkFootprint()
    {
        footprint.Points = Isometric.EdgeOf(Area.Around(default, furnitureGo.FootprintAt(default).Size));
        RestHeight = MathF.Min(footprint.Points.Min(static point => point.Y) + AboveCorner, -LeastDrop);
    }

    public void Show() => container.Active = true;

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
        Own(tabChangeSubject.Stream.Subscribe(tab => container.Active = tab is not TileTab));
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

    private static int CountFaces(IReadOnlyList<PetGameObject> pets, Vector2 place)
    {
        var count = 0;
        for (var i = 0; i < pets.Count; i++)
        {
            var distance = Vector2.Abs(pets[i].BalloonPos - new Vector2(0, BalloonToFace) - place);
            if (distance.X < FaceRoom.X && distance.Y < FaceRoom.Y)
                count++;
        }
        return count;
    }

    /// <summary>Uses calendar time, so that delivery continues while the game is paused or closed.</summary>
    private IEnumerable<Wait> CountDown()
    {
        bar.Value = furnitureGo.DeliveredShare;
        for (var rest = furnitureGo.CountDown(); rest > 0; rest = furnitureGo.CountDown())
        {
            // Waits until the next full second, so that the display skips none.
            var wait = (float)(rest - Math.Ceiling(rest) + 1);
            bar.Words = Format(rest);
            bar.FillTo(furnitureGo.DeliveredShare, wait).By(Easing.Linear);
            yield return Wait.Seconds(wait);
        }
        bar.Words = Format(0);
        bar.Value = 1;
        furnitureGo.OnDeliveryProgressComplete();
    }
}
