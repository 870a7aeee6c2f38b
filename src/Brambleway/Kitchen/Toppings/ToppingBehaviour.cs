using System.Numerics;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Shows and counts the pieces of one topping on the ice cream; they are the children of the given root.</summary>
public abstract class ToppingBehaviour(SceneObject particleRoot) : Component
{
    public const int ToppingAddMax = 20;

    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Random random = null!;

    private readonly SceneObject[] particles = [.. particleRoot.Children];

    public int AddedAmount { get; private set; }

    /// <summary>The bounds of a piece's tilt, in degrees.</summary>
    public Vector2 MinMaxRandomRotationZ { get; init; } = new(-24, 24);

    public string AddSoundId { get; init; } = SoundId.ToppingPlace;

    public float PunchScale { get; init; } = .35f;

    protected ToppingDrawer Drawer { get; private set; } = null!;

    protected Random Random => random;

    public void SetDrawer(ToppingDrawer drawer) => Drawer = drawer;

    public ToppingScriptableDictionary.Key GetTopping() => Drawer.Topping;

    /// <summary>Whether the topping is in stock.</summary>
    public virtual bool IsFilled() => true;

    public virtual bool IsMoreToppingAvailable() => IsFilled() && AddedAmount < ToppingAddMax;

    public virtual void AddTopping(Vector2 touchLocalPos)
    {
        if (!IsMoreToppingAvailable())
            return;
        var piece = particles[AddedAmount++];

        // Lower pieces are nearer, as the floors that they sit on.
        piece.Active = true;
        piece.Scale = Vector2.One;
        piece.Depth = touchLocalPos.Y / 100;
        Place(piece, touchLocalPos);
        animPreset.PunchScale(piece, PunchScale);
        soundPlayer.PlayOneShotEffect(AddSoundId);
        OnAdded(touchLocalPos);
    }

    public virtual void ClearTopping()
    {
        foreach (var piece in particles)
        {
            piece.StopTweens();
            piece.Active = false;
        }
        AddedAmount = 0;
        random.Shuffle(particles);
    }

    /// <summary>Puts a piece on the tapped point at once.</summary>
    protected virtual void Place(SceneObject piece, Vector2 at)
    {
        piece.Position = at;
        piece.Rotation = random.Within(MinMaxRandomRotationZ);
    }

    protected virtual void OnAdded(Vector2 at) { }

    /// <summary>Sticks a piece into the tapped point, leaning away from the middle of the ice cream.</summary>
    protected void StickIn(SceneObject piece, Vector2 at)
    {
        piece.Position = at;
        piece.Rotation = random.Within(at.X < 0 ? MinMaxRandomRotationZ with { X = 0 } : MinMaxRandomRotationZ with { Y = 0 });
    }
}
