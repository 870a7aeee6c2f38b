using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;

namespace Brambleway;

/// <summary>The clouds before the first view of the park, in groups that leave to the nearer side.</summary>
public static class CloudScene
{
    private const float CloudSize = 1.5f;

    /// <summary>How far the middle column of a group moves in a phone's window, until its last cloud is out of sight.</summary>
    private const float Away = 1640;

    /// <summary>The group from which a cat peeps.</summary>
    private const float CatHeight = 80;

    /// <summary>Columns of clouds on each side of the middle one, for wide windows.</summary>
    private const int Beside = 2;

    /// <summary>The height of each group over the middle of the screen, its side, its speed.</summary>
    private static readonly (float Height, int Side, float Speed)[] Groups =
    [
        (960, -1, 1.2f), (700, 1, 1.6f), (380, -1, 1.4f), (80, 1, 1.2f), (-220, -1, 1.8f), (-520, 1, 1.5f), (-820, -1, 1.3f),
        (-1080, 1, 2),
    ];

    /// <summary>The clouds of a group around its middle.</summary>
    private static readonly Vector2[] Clouds = [new(-340, -100), new(430, -110), new(620, -10), new(-420, 40), new(420, 70), new(0, -70)];

    /// <summary>The colours of morning clouds for each shape: the lower edge, and the light above it.</summary>
    private static readonly (SKColor Shade, SKColor Glow)[] Colors =
    [
        (Tone.Hex("F2BFC8"), Tone.Hex("FFEDE6")), (Tone.Hex("CFC0F0"), Tone.Hex("F6F0FF")), (Tone.Hex("F7CDA8"), Tone.Hex("FFF3DC")),
        (Tone.Hex("E6BFE2"), Tone.Hex("FDEFF8")),
    ];

    /// <summary>They hide what is painted after a journey, so they must not be painted then themselves.</summary>
    private static readonly SpriteStorage Kept = new() { IsKept = true };

    public static Element Build(SpriteCache spriteCache)
    {
        var cat = new Actor(BreedScriptableDictionary.Key.Cheese, Pose.Peek) { Facing = Facing.Front, Mood = Mood.Happy };
        var groups = Groups.Select((group, row) => new CloudTransition.CloudGroup(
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
                    Children =
                    [
                        .. Clouds.SkipLast(1).Select((place, i) => Cloud(spriteCache, place, group.Side, row * 3 + column + i)),
                        .. PartOf(cat, AnimalPart.Behind, column, group.Height),
                        Cloud(spriteCache, Clouds[^1], group.Side, row + column),
                        .. PartOf(cat, AnimalPart.Front, column, group.Height),
                    ],
                })],
            },
            new(0, group.Height),
            new(group.Side * Away, group.Height))).ToArray();

        // Takes the clicks, which are not meant for what it hides.
        var sky = new Fill("Sky", Tone.Hex("EAE3F9")) { Active = false, Components = [new HitArea()] };
        return new Layers("CloudTransition")
        {
            Components = [new CloudTransition(groups) { Sky = sky }],
            Children = [sky, .. groups.Select(group => group.TargetGroup)],
        };
    }

    /// <summary>Its paws lie on the cloud in front of it.</summary>
    private static IEnumerable<Element> PartOf(Actor cat, AnimalPart part, int column, float height) =>
        column == 0 && height == CatHeight ? [new AnimalImage(cat, 420, part) { AnchoredPosition = new(-10, 308) }] : [];

    /// <summary>The number decides shape and size, so that neighbours differ.</summary>
    private static Image Cloud(SpriteCache spriteCache, Vector2 place, int side, int number)
    {
        var shape = (number % Colors.Length + Colors.Length) % Colors.Length;
        var (shade, glow) = Colors[shape];
        return new("Cloud", spriteCache.Get($"Cloud {shape}", scale => Finish.Render(
            new(-560, -320, 560, 240),
            scale,
            canvas => new Pen(canvas).At(0, 0, 0, CloudSize, () => Art.Clouds.Draw(new Pen(canvas), shape, shade, glow))), storage: Kept))
        {
            AnchoredPosition = place with { X = place.X * side },
            Scale = new(1 + number * 7 % 3 * .12f),
        };
    }
}
