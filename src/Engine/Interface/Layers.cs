namespace Engine;

/// <summary>Fills its parent; its children lie over each other, each where it is pinned.</summary>
public class Layers : Element
{
    public Layers(string name = "Layers")
        : base(name) => Inset = 0;
}
