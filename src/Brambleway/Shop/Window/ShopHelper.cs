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

    /// <summary>Where the scene would have to be smaller, only the till becomes so.</summary>
    private const float LeastScale = .64f;

    private const float TillMargin = 8;

    private readonly Layers scene;
    private readonly Drawing till = new("Till", 240, 200, static (pen, box) => pen.At(box.MidX, box.Bottom, 0, .52f, () => Till.Body.Draw(pen)))
    {
        Pin = new(1, 0, -TillMargin, ShopDesk.Height - 14),
    };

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
                Pin = Pin.Bottom,
                Width = SceneWidth,
                Height = ShopDesk.Height + PennyHeight,
                Children =
                [
                    Part(penny, AnimalPart.Behind),
                    new Drawing(nameof(ShopDesk), ShopDesk.Width, ShopDesk.Height, ShopDesk.Draw) { Pin = Pin.Bottom },
                    Part(penny, AnimalPart.Front),
                    till,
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
        var scale = MathF.Min(MathF.Max(Width / SceneWidth, LeastScale), room / height);
        var missing = MathF.Max(0, SceneWidth - Width / scale);
        scene.Scale = new(scale);
        till.AnchoredPosition = till.AnchoredPosition with { X = -TillMargin - missing / 2 };
        till.Scale = new(1 - 2 * missing / SceneWidth);
        var bare = room - height * scale - GuestPhotos.Height;
        photos.Active = bare > 2 * Gaps.XL;
        photos.AnchoredPosition = new(0, height * scale + bare / 2);
    }

    private static AnimalImage Part(Actor penny, AnimalPart part) =>
        new(penny, PennyHeight, part) { Pin = new(.5f, 0, -100, ShopDesk.Height) };
}
