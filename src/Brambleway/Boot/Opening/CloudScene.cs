using System.Numerics;
using Art;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>The clouds before the first view of the park, in groups that leave to the nearer side.</summary>
public static class CloudScene
{
    private const float CloudSize = 1.5f;
    private const float Away = 1500;

    /// <summary>Columns of clouds on each side of the middle one, for wide windows.</summary>
    private const int Beside = 2;

    /// <summary>The height of each group over the middle of the screen, its side, its speed.</summary>
    private static readonly (float Height, int Side, float Speed)[] Groups =
    [
        (960, -1, 1.2f), (700, 1, 1.6f), (380, -1, 1.4f), (80, 1, 1.2f), (-220, -1, 1.8f), (-520, 1, 1.5f), (-820, -1, 1.3f),
        (-1080, 1, 2),
    ];

    /// <summary>The clouds of a group around its middle: place, and which of the shapes.</summary>
    private static readonly (float X, float Y, int Shape)[] Clouds =
        [(-340, -100, 1), (430, -110, 0), (620, -10, 1), (-420, 40, 0), (420, 70, 1), (0, -70, 2)];

    public static Element Build(SpriteCache spriteCache)
    {
        var groups = Groups.Select(group => new CloudTransition.CloudGroup(
            group.Speed,
            new Element($"Clouds {group.Height}")
            {
                AnchoredPosition = new(0, group.Height),
                SizeDelta = Vector2.One,
                Active = false,
                Children = [.. Enumerable.Range(-Beside, 2 * Beside + 1).Select(column => new Element($"Column {column}")
                {
                    AnchoredPosition = new(column * CloudTransition.ColumnWidth, column % 2 * 90),
                    SizeDelta = Vector2.One,
                    Children = [.. Clouds.Select(cloud => Cloud(spriteCache, cloud.X * group.Side, cloud.Y, cloud.Shape))],
                })],
            },
            new(0, group.Height),
            new(group.Side * Away, group.Height))).ToArray();
        var sky = new Fill("Sky", Tone.Hex("EAE3F9")) { Active = false };
        return new Layers("CloudTransition")
        {
            Components = [new CloudTransition(groups) { Sky = sky }],
            Children = [sky, .. groups.Select(group => group.TargetGroup)],
        };
    }

    private static Image Cloud(SpriteCache spriteCache, float x, float y, int shape) => new(
        "Cloud",
        spriteCache.Get($"Cloud {shape}", scale => Finish.Render(
            new(-560, -320, 560, 240),
            scale,
            canvas => new Pen(canvas).At(0, 0, 0, CloudSize, () => Art.Clouds.Draw(new Pen(canvas), shape)))))
    {
        AnchoredPosition = new(x, y),
    };
}
