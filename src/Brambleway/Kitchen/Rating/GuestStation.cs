/*
 * Assembles the scene tree of the guest's station from fixed positions and draw orders. Build puts
 * the window, sock, guest and paw beside a table node that carries its decorations, the tip jar
 * and the returns, then adds the feedback signs, the picket and the friendship progress. Nothing
 * here changes after building except through the components it attaches.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>The last station: the guest at the window, its paw, the table and the heart sign.</summary>
public static class GuestStation
{
    /// <summary>
    /// Shared by the window, the guest and the table top, so these move together. The paw and the
    /// decorations have their own heights and must be moved separately.
    /// </summary>
    public const float SillY = -1.2f;
    /// <summary>
    /// Higher orders are drawn later. The guest at -3700 lies between the window at -3750 and the
    /// table top at -3500, and its paws at -3499 lie on the table but under the things that stand
    /// there.
    /// </summary>
    public const int GuestOrder = -3700;
    public const int TableOrder = -3500;
    public const int OnTableOrder = -3400;

    /// <summary>Over the table also while that is lifted.</summary>
    public const int SignOrder = -300;

    private const float Zoom = 1.2f;

    public static SceneObject Build(KitchenSprites sprites) => new(nameof(Station.Guest))
    {
        Children =
        [
            Window(sprites),
            Sock(sprites),
            GuestFigure.Build(-.7f, SillY),
            Paw.Build(1.95f, -1.7f),
            new("Table")
            {
                Components = [new RaisedAtHandOver()],
                Children =
                [
                    sprites.Show("Surface", Zoomed(ServingWindow.TableTop), TableOrder, 0, SillY, isOutlined: false),
                    sprites.Show(
                        "Bottom", Zoomed(ServingWindow.TableFront), TableOrder - 1, 0, SillY - ServingWindow.TableDepth * Zoom / 100, false),
                    DecoGameObject.Build(sprites, Deco.Id.FishBowl, -4.6f, -.8f, OnTableOrder - 20, size: 2.3f),
                    DecoGameObject.Build(sprites, Deco.Id.Cactus2, 5, -1.1f, OnTableOrder - 20, size: 1.9f),
                    DecoGameObject.Build(sprites, Deco.Id.Candle, -5.4f, -3.6f, OnTableOrder - 10, size: 1.7f),
                    DecoGameObject.Build(sprites, Deco.Id.Cookie, 5.2f, -3.5f, OnTableOrder - 10, size: 1.5f),
                    KitchenTipJar.Build(sprites, 3.3f, -4.3f),
                    Returns.Build(sprites, -2.7f, -4.5f),
                ],
            },
            IceCreamFeedbacks.Build(sprites, 3.5f, 6.6f),
            Picket.Build(sprites, 0, -6.65f),
            FriendshipProgress.Build(),
        ],
    };

    /// <summary>On its peg at the window's frame, clear of the button above it.</summary>
    private static SceneObject Sock(KitchenSprites sprites)
    {
        var sock = DecoGameObject.Build(sprites, Deco.Id.MySock, -5.45f, 3.3f, GuestOrder - 40, size: 2, stands: false);
        // Added to the sock's container, so the peg moves with it, one order above the sock.
        sock.Find("Container").Add(sprites.Show("Peg", KitchenProps.Peg, GuestOrder - 39, .18f, 1));
        return sock;
    }

    private static SceneObject Window(KitchenSprites sprites)
    {
        var window = sprites.Show("ServingWindow", Zoomed(ServingWindow.Window), GuestOrder - 50, 0, SillY, isOutlined: false);
        window.Add(WinterLook.Over(
            window.Get<Picture>(), () => sprites.Get("ServingWindowInWinter", Zoomed(ServingWindow.WindowInWinter), isOutlined: false)));
        return window;
    }

    private static Figure Zoomed(Figure figure)
    {
        // Bounds and drawing must grow by the same factor, or the picture would not fit its box:
        // an edge at 100 moves to 120.
        var box = figure.Bounds;
        return new(new(box.Left * Zoom, box.Top * Zoom, box.Right * Zoom, box.Bottom * Zoom), pen => pen.At(0, 0, 0, Zoom, () => figure.Draw(pen)));
    }
}
