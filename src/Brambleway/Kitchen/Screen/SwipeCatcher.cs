using Engine;

namespace Brambleway;

/// <summary>Takes the drags that begin on hit areas below it. They move with the finger, so a swipe would end as a click.</summary>
public sealed class SwipeCatcher : Component
{
    protected override void Created() => Own(Object.Get<HitArea>().DragBegan.Subscribe(static _ => { }));
}
