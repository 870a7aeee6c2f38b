using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Makes its element as high as a background and moves it down by that height.</summary>
public sealed class NoteSpringPattern(Element backGround) : Component
{
    protected override void FirstFrame()
    {
        var pattern = (Element)Object;
        pattern.Height = backGround.Height;
        pattern.SetAnchoredPositionY(-backGround.Height);
    }
}
