/*
 * Follows one pooled object through its life by a shared list of calls, which the container
 * injects into both the pool and its items. The order of the entries is what the test checks.
 */
using Engine;
using Player;

namespace Brambleway.Tests;

public sealed class PoolTests
{
    [Fact]
    public void Objects_are_spawned_and_despawned_in_a_fixed_order()
    {
        using var play = new ScenePlayer();
        var calls = new List<string>();
        var toasts = new SceneObject("Toasts");
        var yard = new SceneObject("Yard");
        var container = new Container(play.Application);
        container.Instance(calls).Single(() => new ToastPool(toasts, () => new SceneObject("Toast") { Components = [new Toast()] }));
        play.Stage.Show(container.Start(), new SceneObject("Scene") { Children = [toasts, yard] });
        var pool = container.Get<ToastPool>();
        // The pool makes its two objects in advance below the parent, but none is created or
        // enabled before it is spawned.
        Assert.Equal(2, toasts.Children.Count);
        Assert.Empty(calls);

        var toast = pool.Spawn();
        // Moved away on purpose: Despawn has to bring it back below Toasts before it calls
        // Despawned.
        toast.Object.MoveTo(yard);
        pool.Despawn(toast);
        // A second Despawn of the same item must add no calls.
        pool.Despawn(toast);
        Assert.Equal(["created", "enabled", "spawned", "disabled", "despawned below Toasts"], calls);

        Assert.Same(toast, pool.Spawn());
        // The third spawn exceeds the size of 2, so the pool has to make another object.
        Assert.Equal(3, new[] { toast, pool.Spawn(), pool.Spawn() }.Distinct().Count());
    }

    private sealed class ToastPool(SceneObject parent, Func<SceneObject> template) : Pool<Toast>(parent, template, size: 2)
    {
        [Inject] private readonly List<string> calls = null!;

        protected override void Spawned(Toast item) => calls.Add("spawned");

        protected override void Despawned(Toast item) => calls.Add($"despawned below {item.Object.Parent!.Name}");
    }

    private sealed class Toast : Component
    {
        [Inject] private readonly List<string> calls = null!;

        protected override void Created() => calls.Add("created");

        protected override void Enabled() => calls.Add("enabled");

        protected override void Disabled() => calls.Add("disabled");
    }
}
