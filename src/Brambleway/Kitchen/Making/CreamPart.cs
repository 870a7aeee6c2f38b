using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>A floor, the tip or the filling of the cone: its picture, and behind all pictures its share of the outline.</summary>
public sealed class CreamPart(Picture face, Picture rim) : Component
{
    private const float RimWidth = .05f;

    private static readonly Vector2 CoilSize = new Vector2(Swirl.CoilWidth, Swirl.CoilHeight) / 100;

    /// <summary>Of a coil, without its outline and shadow. The outline keeps its width at every size.</summary>
    public Vector2 Size
    {
        get;
        set
        {
            field = value;
            face.Object.Scale = value / CoilSize;
            rim.Object.Scale = value == Vector2.Zero ? value : (value + new Vector2(2 * RimWidth)) / CoilSize;
        }
    }

    /// <summary>In the world.</summary>
    public Area Bounds => Area.Around(Vector2.Zero, Size).Transform(Object.ToWorld);

    public static SceneObject Build(string name, int order, int rimOrder)
    {
        var (face, rim) = (new Picture { Order = order }, new Picture { Order = rimOrder });
        return new(name)
        {
            Active = false,
            Components = [new CreamPart(face, rim)],
            Children = [new SceneObject("Face") { Components = [face] }, new SceneObject("Rim") { Components = [rim] }],
        };
    }

    public void Show(Sprite faceSprite, Sprite rimSprite)
    {
        face.Sprite = faceSprite;
        rim.Sprite = rimSprite;
    }

    public Tween WidenTo(float width, float seconds) =>
        Object.Animate("Width", seconds, () => Size.X, width, x => Size = Size with { X = x });

    public Tween RaiseTo(float height, float seconds) =>
        Object.Animate("Height", seconds, () => Size.Y, height, y => Size = Size with { Y = y });
}
