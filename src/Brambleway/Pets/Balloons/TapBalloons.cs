/*
 * Lends out balloons from a pool that is made on first use. Derived classes pass in the template
 * and wrap Spawn to add what their kind displays. The tap callback lasts for one showing: Spawn
 * sets it, and Hide clears it before the balloon goes back.
 */
using Engine;

namespace Brambleway;

/// <summary>The pool of the balloons of one kind.</summary>
public abstract class TapBalloons<T>(Func<SpriteCache, SceneObject> template) : Component
    where T : TapBalloon
{
    private const int PoolSize = 10;

    [Inject] private readonly SpriteCache spriteCache = null!;

    private Pool<T> Pool => field ??= new(Object, () => template(spriteCache), PoolSize);

    /// <summary>Does nothing for null.</summary>
    public void Hide(T? balloon)
    {
        if (balloon == null)
            return;
        balloon.OnClickComplete = null;
        // Runs OnHideComplete while the balloon is still out of the pool.
        balloon.Hide();
        Pool.Despawn(balloon);
    }

    protected T Spawn(SceneObject anchor, Action onClick, bool isImmediate)
    {
        var balloon = Pool.Spawn();
        balloon.OnClickComplete = onClick;
        balloon.Show(anchor, isImmediate);
        return balloon;
    }
}
