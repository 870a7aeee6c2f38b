/*
 * Drives a hanging board with the guest's portrait, a friendship bar and a goal. A kitchen transit
 * records the guest's state before the order and hides the board; once the picket is shown, the
 * board appears if the payment gained friendship. Arriving hearts then move the bar from the
 * recorded state to the present one: step by step for wild animals, in one routine over levels for
 * pets. When all hearts have moved, a wild animal that can be tamed makes the board shine. The
 * fields viewHeart and shownLevel hold what is displayed, which lags behind the guest's real
 * values.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Shows in the kitchen how near the guest is to its goal. What the order has gained arrives with its hearts.</summary>
public sealed class FriendshipProgress : Component
{
    private const float ShowDelay = 1.2f;
    private const float ShineDelay = .16f;
    private const float FillSeconds = .2f;
    private const float PhotoSize = 170;
    private const float BoardWidth = 880;

    /// <summary>Kitchen units for a design unit.</summary>
    private const float Unit = KitchenLayout.StationWidth / PlayScene.ScreenWidth;

    [Inject] private readonly Kitchen kitchen = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly OrderPayment payment = null!;
    [Inject] private readonly Picket.ShowCompleteSubject picketShowCompleteSubject = null!;
    [Inject] private readonly Picket.HeartArriveSubject heartArriveSubject = null!;
    [Inject] private readonly Picket.HeartMoveCompleteSubject heartMoveCompleteSubject = null!;

    private readonly Progress bar = new(0, Theme.Love, thick: 58) { Inset = new(150, 34, 236, 26) };
    private readonly Image photo = new("Photo") { Pin = new(.5f, .5f, 0, 2), Width = PhotoSize * .78f, Height = PhotoSize * .78f };
    private readonly Icon heartIcon = new(Icons.Heart, 84) { Name = "PhotoHeartIcon", Pin = new(1, 0, 22, -10) };
    private readonly GoalText goalText = new();
    private readonly Layers shine = new("Shine")
    {
        Active = false,
        Children = [new Drawing("FriendshipGlow", DrawGlow), new Sparkles(16)],
    };

    private readonly SceneObject container = new("Container") { Active = false };

    /// <summary>
    /// Hearts counted on the display so far. It starts at the guest's friendship on the transit and
    /// never passes the present friendship.
    /// </summary>
    private int viewHeart;
    /// <summary>
    /// The level that the bar has reached on the display. It is set only for a guest that is a pet,
    /// and FillLevels raises it.
    /// </summary>
    private int shownLevel;
    /// <summary>
    /// False until the first heart of this visit has arrived, and true from then on.
    /// </summary>
    private bool isFirstHeartArrive;

    /// <summary>From 0 to 1.</summary>
    public float Shown => bar.Value;

    public bool IsShining => shine.Active;

    /// <summary>
    /// The friendship that fills the bar of a wild animal. Pets use the rate within their level
    /// instead.
    /// </summary>
    private int Target => breedDic.Get(kitchen.Guest.Breed).Friendship;

    /// <summary>
    /// The component sits on the outer object and Show and Hide switch only the inner container, so
    /// the component goes on listening while the board is hidden.
    /// </summary>
    public static SceneObject Build()
    {
        var progress = new FriendshipProgress();
        progress.container.Add(Ropes());
        progress.container.Add(progress.Board());
        return new(nameof(FriendshipProgress)) { Position = new(.3f, 8.3f), Components = [progress], Children = [progress.container] };
    }

    /// <summary>Where the hearts of the rating fly to.</summary>
    public Vector2 GetHeartDestinationPosition() => heartIcon.WorldPosition;

    /// <summary>
    /// The position is set anew each time, so the board starts its rise from the same place on
    /// every call.
    /// </summary>
    public void Show()
    {
        container.Active = true;
        container.Position = new(0, -.3f);
        container.MoveYTo(0, .3f);
    }

    public void Hide() => container.Active = false;

    public void PlayFriendShipFullFilledSound() => soundPlayer.PlayOneShotEffect(SoundId.FriendShipFull);

    protected override void Created()
    {
        // The order of the streams matters: the transit sets the starting values that the hearts
        // build on. The two delayed calls check their conditions only when the delay is over,
        // against the guest and payment of that moment.
        Own(kitchenTransitSubject.Stream.Subscribe(_ => OnKitchenTransit()));
        Own(picketShowCompleteSubject.Stream.Subscribe(_ => CallLater(ShowIfGaining, ShowDelay)));
        Own(heartArriveSubject.Stream.Subscribe(_ => OnHeartArrive()));
        Own(heartMoveCompleteSubject.Stream.Subscribe(_ => CallLater(ShineIfTamable, ShineDelay)));
    }

    private static void DrawGlow(Pen pen, SKRect box)
    {
        using var rim = Bodies.Round(box, 60);
        // From wide to narrow, so that each line leaves the edges of the one below in sight.
        pen.Line(rim, Tone.Sun.Opacity(.35f), 34);
        pen.Line(rim, Tone.Orange, 15);
        pen.Line(rim, Tone.Sun.Light(.3f), 9);
    }

    /// <summary>The board hangs from the awning, in front of the window.</summary>
    private static Layers Ropes() => new("Ropes")
    {
        Position = new(0, 1.2f),
        Scale = new(Unit),
        Width = BoardWidth,
        Height = 160,
        Components = [new Canvas { Order = KitchenLayout.AwningOrder - 1 }],
        Children =
        [
            new Drawing("FriendshipRopes", static (pen, box) =>
            {
                // On a board 880 wide the ropes hang at 150 and 790.
                foreach (var x in new[] { box.Left + 150, box.Right - 90 })
                {
                    // The darker line is 13 wide and the lighter one over it 7, which leaves a rim
                    // of 3 on each side.
                    pen.Stroke(Tone.Wood.Line(), 13, x, box.Top, x, box.Bottom);
                    pen.Stroke(Tone.Sand, 7, x, box.Top, x, box.Bottom);
                }
            }),
        ],
    };

    private Layers Board() => new("Board")
    {
        Scale = new(Unit),
        Width = BoardWidth,
        Height = 122,
        Components = [new Canvas { Order = KitchenLayout.AwningOrder + 10 }],
        Children =
        [
            new Drawing("FriendshipBoard", (pen, box) => pen.Slab(box, 60, Theme.Paper, 9, 4.5f, .3f)),
            bar,
            new Label("GoalText", size: FontSize.Heading)
            {
                Pin = new(1, .5f, -26, 5),
                Width = 196,
                Height = 80,
                Color = Theme.Paper,
                Rim = Theme.Love.Line(),
                Wraps = false,
                Components = [goalText],
            },
            shine,
            new Layers("Portrait")
            {
                Pin = new(0, .5f, -50, 6),
                Width = PhotoSize,
                Height = PhotoSize,
                Children = [new Drawing("FriendshipPhoto", (pen, box) => pen.Slab(box, PhotoSize, Tone.Pink.Light(.5f), 8, 4.5f, .3f)), photo, heartIcon],
            },
        ],
    };

    /// <summary>
    /// Takes the state before the order is served, so that the gain can be shown later. A wild
    /// animal with 12 hearts of 40 starts the bar at .3.
    /// </summary>
    private void OnKitchenTransit()
    {
        photo.Sprite = Stage.SpriteCache.Thumbnail(kitchen.Guest.Breed, PhotoSize * .78f, Mood.Happy);
        viewHeart = kitchen.Guest.Friendship;
        isFirstHeartArrive = false;
        shine.Active = false;
        if (kitchen.Guest is PetGameObject petGo)
        {
            shownLevel = petGo.Level;
            bar.Value = pet.LevelFriendshipRate(petGo.Data);
            goalText.Text = GoalOf(petGo);
        }
        else
        {
            bar.Value = (float)viewHeart / Target;
            goalText.Text = GoalText.Friend;
        }
        Hide();
    }

    private void ShowIfGaining()
    {
        if (payment.HasGainedFriendship)
            Show();
    }

    private void OnHeartArrive()
    {
        // The first heart starts a single routine that covers the pet's whole gain; starting it
        // again with each heart would set several routines on the same bar. The test must come
        // before the flag is set below.
        if (!isFirstHeartArrive && kitchen.Guest is PetGameObject petGo)
            StartRoutine(FillLevels(petGo));
        isFirstHeartArrive = true;
        Punch(heartIcon, .4f);
        // More hearts may fly than friendship was gained. If it rose from 12 to 14 and three
        // hearts arrive, the display counts 13, 14, 14.
        viewHeart = Math.Min(viewHeart + 1, kitchen.Guest.Friendship);
        if (kitchen.Guest is Wildlife)
            bar.FillTo((float)viewHeart / Target, FillSeconds);
    }

    /// <summary>The next level, or the highest.</summary>
    private string GoalOf(PetGameObject petGo) => $"Lv.{(pet.IsMaxLevel(petGo.Data) ? petGo.Level : petGo.Level + 1)}";

    /// <summary>The bar fills and starts again once for each level gained. At the highest level it stays full.</summary>
    private IEnumerable<Wait> FillLevels(PetGameObject petGo)
    {
        // A pet that went from level 2 to 4, with higher levels left, fills the bar twice and then
        // moves to its rate within level 4. Without a new level the loop is skipped and only that
        // last move is made.
        for (; shownLevel < petGo.Level; shownLevel++)
        {
            bar.FillTo(1, FillSeconds);
            yield return Wait.Seconds(FillSeconds);
            goalText.Text = GoalOf(petGo);
            Punch(goalText.Object, .25f);
            // Leaving here skips both the reset to 0 and the last move, which keeps the bar full.
            if (pet.IsMaxLevel(petGo.Data))
                yield break;
            // The fill may still be running when the wait ends, and would overwrite the 0.
            bar.StopTweens();
            bar.Value = 0;
        }
        bar.FillTo(pet.LevelFriendshipRate(petGo.Data), FillSeconds);
    }

    /// <summary>
    /// Pets never shine here, and neither does a wild animal that still lacks hearts.
    /// </summary>
    private void ShineIfTamable()
    {
        if (kitchen.Guest is not Wildlife wildlife || !wildlife.IsTamable())
            return;
        shine.Active = true;
        Punch(container, .08f);
        PlayFriendShipFullFilledSound();
    }

    private void Punch(SceneObject punched, float strength)
    {
        // A punch that is cut short leaves the object at an odd scale. Going back to 1 first keeps
        // quick punches, such as those of hearts close together, from adding up.
        punched.StopTweens();
        punched.Scale = Vector2.One;
        animPreset.PunchScale(punched, strength);
    }
}
