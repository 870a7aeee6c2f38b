using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Somebody talks to the player, sitting on the box.</summary>
public sealed class NPCMessageBox : MessageBox
{
    private readonly Layers npc = new("NPC") { Pin = new(0, 1, 40, -14), Width = 330, Height = 330 };
    private readonly Ribbon name = new("", Theme.Love) { Pin = new(.5f, 1, 0, 58), Active = false };

    /// <summary>Puts another speaker there; without a name there is no ribbon.</summary>
    public NPCMessageBox SetNPC(Element portrait, string called = "")
    {
        foreach (var former in npc.Children.ToArray())
            former.Destroy();
        npc.Add(portrait);
        name.Words = called;
        name.Active = called != "";
        return this;
    }

    protected override Element Build(Label text)
    {
        var box = base.Build(text);

        // Low on the screen: the speeches are about what stands in the middle.
        box.Pin = new(.5f, .1f);
        npc.Pivot = new(0, 0);
        box.Add(npc);
        npc.SiblingIndex = 0;
        box.Add(name);
        return box;
    }
}
