using Engine;

namespace Vesk.UI;

/// <summary>A button in the world. A finger that leaves it before it is lifted does not click.</summary>
public class GOButton : Component
{
    public Action<Pointing>? OnClick { get; set; }

    protected override void Created()
    {
        var area = Object.Get<HitArea>();
        Own(area.Clicked.Subscribe(Click));
        Own(area.Pressed.Subscribe(Press));
        Own(area.Released.Subscribe(Release));
    }

    protected virtual void Click(Pointing at) => OnClick?.Invoke(at);

    protected virtual void Press(Pointing at) { }

    protected virtual void Release(Pointing at) { }
}
