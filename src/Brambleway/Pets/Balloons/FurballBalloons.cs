/*
 * Spawns pooled fur ball balloons, which grow in unless balloons are hidden.
 */
using Engine;

namespace Brambleway;

public sealed class FurballBalloons() : TapBalloons<FurballBalloon>(FurballBalloon.Build)
{
    public FurballBalloon Show(SceneObject anchor, Action onClick) => Spawn(anchor, onClick, isImmediate: false);
}
