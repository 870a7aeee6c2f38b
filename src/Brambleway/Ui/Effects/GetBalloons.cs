using System.Numerics;
using Art;
using Engine;
using Vesk.Effect;

namespace Brambleway;

/// <summary>Shows rising "+5" balloons where something is gained.</summary>
public class GetBalloons : Component
{
    private const float FadeTextDuration = 1;
    private const float MoveDuration = .3f;

    /// <summary>The size of a design unit, in cells.</summary>
    private const float Unit = 1 / 75f;

    private readonly List<GetBalloon> showing = [];
    private Pool<GetBalloon> pool = null!;

    protected virtual float TextSize => FontSize.Label;

    /// <summary>
    /// Shows a rising balloon at a world position. With a parent, it becomes its child and is drawn by the same camera.
    /// </summary>
    public void Show(
        Vector2 pos,
        int amount,
        int sortingOrder,
        Action<Pen> icon,
        SceneObject? parent = null,
        float scale = 1,
        float deltaY = 1,
        Action? onComplete = null)
    {
        var balloon = pool.Spawn();
        var shown = (Element)balloon.Object;
        if (parent != null)
            Hang(shown, parent);
        showing.Add(balloon);
        balloon.Show(amount, icon, sortingOrder);
        shown.Scale = new(scale * Unit);
        shown.WorldPosition = pos;
        shown.MoveInWorldTo(pos + new Vector2(0, deltaY), MoveDuration);
        shown.FadeTo(1, FadeTextDuration).By(Fading.InAndOut).OnEnd(() =>
        {
            onComplete?.Invoke();
            Rest(balloon);
        });
    }

    public void StopAll()
    {
        foreach (var balloon in showing.ToArray())
            Rest(balloon);
    }

    protected override void Created() => pool = new(Object, () => GetBalloon.Build(TextSize), size: 10);

    /// <summary>Reparents before activating: the layer is fixed on activation.</summary>
    private static void Hang(SceneObject balloon, SceneObject parent)
    {
        balloon.Active = false;
        balloon.MoveTo(parent);
        balloon.Active = true;
    }

    private void Rest(GetBalloon balloon)
    {
        balloon.Object.StopTweens();
        showing.Remove(balloon);
        pool.Despawn(balloon);
    }
}
