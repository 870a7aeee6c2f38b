using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Shows dust clouds where a new item arrives.</summary>
public sealed class Dusts(Pool<Dust> pool) : Component
{
    /// <summary>Over everything that stands in the park.</summary>
    public const int Order = 10_010;

    /// <summary>At scale 1 it hides something two cells wide.</summary>
    public Dust Show(Vector2 position, int sortingOrder, float scale = 1)
    {
        var dust = pool.Spawn();
        dust.SpriteSortingOrder = sortingOrder;
        dust.Object.WorldPosition = position;
        dust.Object.Scale = new(scale);
        dust.Show();
        return dust;
    }

    public void Hide(Dust dust) => pool.Despawn(dust);
}
