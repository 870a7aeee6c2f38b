using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Tabs over a <see cref="Sheet"/>; the chosen one is taller. Names show where there is room. When they are given more height than
/// width, they stand below each other on the left of the page.
/// </summary>
public sealed class Tabs : Row
{
    /// <summary>More tabs show their names only where each has the room; otherwise only the chosen one does.</summary>
    private const int MostNames = 3;
    private const float RoomForName = 260;

    private const float RailTabHeight = 144;

    private readonly Tab[] tabs;

    public Tabs(string name, params (string Name, Action<Pen> Icon)[] tabs)
        : base(name)
    {
        this.tabs = [.. tabs.Select((tab, i) => new Tab(tab.Name, tab.Icon)
        {
            Clicked = () => Requested?.Invoke(i),
        })];
        Height = 136;
        Gap = 8;
        Pad = new(Gaps.M, 0);
        Wide = true;
        foreach (var tab in this.tabs)
            Add(tab);
        Chosen = 0;
    }

    /// <summary>Takes every tap on a tab; the owner then sets <see cref="Chosen"/>, or refuses.</summary>
    public Action<int>? Requested { get; set; }

    /// <summary>How high they are below each other.</summary>
    public float RailHeight => tabs.Length * (RailTabHeight + Gap) - Gap;

    /// <inheritdoc cref="Tab.PaleIcon"/>
    public float PaleIcons
    {
        init
        {
            foreach (var tab in tabs)
                tab.PaleIcon = value;
        }
    }

    public int Chosen
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < tabs.Length; i++)
                tabs[i].IsChosen = i == value;
        }
    }

    /// <summary>A dot on the tab says that it has something new.</summary>
    public void Mark(int index, bool isNew) => tabs[index].Badge.Count = isNew ? -1 : 0;

    protected override Vector2 Place(Vector2 inner)
    {
        var isRail = inner.Y > inner.X;
        var areNamed = tabs.Length <= MostNames || inner.X >= tabs.Length * RoomForName;
        foreach (var tab in tabs)
            (tab.IsOnRail, tab.IsAlwaysNamed) = (isRail, areNamed);
        if (!isRail)
            return base.Place(inner);
        foreach (var (index, tab) in tabs.Index())
            Place(tab, -tab.SizeDelta.Y, index * (RailTabHeight + Gap), new(inner.X + Pad.Right + tab.SizeDelta.Y, RailTabHeight));
        return inner;
    }
}
