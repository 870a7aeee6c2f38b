using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Penny leans over her desk below the tabs of a wide shop. A narrow one has no room for her.</summary>
public sealed class ShopHelper : Layers
{
    private const float PennyHeight = 400;

    /// <summary>Empty above her cap.</summary>
    private const float Headroom = 26;

    /// <summary>Of Penny with the till beside her.</summary>
    private const float SceneWidth = 610;

    private readonly Layers scene;

    /// <summary>Only where much of the wall is bare.</summary>
    private readonly Drawing photos = new(nameof(GuestPhotos), GuestPhotos.Width, GuestPhotos.Height, GuestPhotos.Draw) { Pin = new(.5f, 0) };

    public ShopHelper()
        : base(nameof(ShopHelper))
    {
        var penny = new Actor(Helpers.Penny, Pose.Peek) { Facing = Facing.Front, Costumes = Helpers.PennyUniform };
        Floats = true;
        Clips = true;
        IsTouchable = false;
        Pin = new(0, 0);
        Tall = true;
        Children =
        [
            photos,
            scene = new("Scene")
            {
                Pin = new(1, 0),
                Width = SceneWidth,
                Height = ShopDesk.Height + PennyHeight,
                Children =
                [
                    Part(penny, AnimalPart.Behind),
                    new Drawing(nameof(ShopDesk), ShopDesk.Width, ShopDesk.Height, ShopDesk.Draw) { Pin = new(1, 0) },
                    Part(penny, AnimalPart.Front),
                    new Drawing("Till", 240, 200, static (pen, box) => pen.At(box.MidX, box.Bottom, 0, .52f, () => Till.Body.Draw(pen)))
                    {
                        Pin = new(1, 0, -24, ShopDesk.Height - 14),
                    },
                ],
            },
        ];
    }

    protected override Vector2 Measure(float room) => new(Sheet.RailIn(room) ?? 0, 0);

    /// <summary>In a low window she is smaller, so that she covers no tab.</summary>
    protected override void Resized()
    {
        var room = ((Sheet)Parent!).RoomBelowTabs;
        var height = scene.Height - Headroom;
        var scale = MathF.Min(Width / SceneWidth, room / height);
        scene.Scale = new(scale);
        var bare = room - height * scale - GuestPhotos.Height;
        photos.Active = bare > 2 * Gaps.XL;
        photos.AnchoredPosition = new(0, height * scale + bare / 2);
    }

    private static AnimalImage Part(Actor penny, AnimalPart part) =>
        new(penny, PennyHeight, part) { Pin = new(.5f, 0, -100, ShopDesk.Height) };
}
