using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>A lot as it stands in the park now, with all that grows on it, amid its paler neighbours.</summary>
public sealed class YardPicture : Layers
{
    private const float Frame = 12;

    /// <param name="grass">Lies where the player's own yards are.</param>
    public YardPicture(Lot lot, IEnumerable<Lot> neighbours, SKColor grass)
        : base(nameof(YardPicture))
    {
        Height = 520;
        Children =
        [
            new Drawing("YardFrame", static (pen, box) => pen.Slab(box, 30, Theme.Paper, 6, 4, .25f)),
            new Layers("Sight") { Inset = Frame, Clips = true, Children = [new Ground(lot, [.. neighbours], grass)] },
        ];
    }

    private sealed class Ground(Lot lot, Lot[] neighbours, SKColor grass) : Layers("Ground")
    {
        /// <summary>Of the lot, with some of the paths around it and the crowns over its edge.</summary>
        private static readonly Vector2 Shown = new(Yard.Size * 1.04f, Yard.Size * Isometric.CellHeight * 1.1f);

        private static readonly SKColor Veil = Theme.Paper.WithAlpha(135);

        /// <summary>A veil and no transparency: the woods overlap.</summary>
        private static readonly Look Pale = Look.SilhouetteOf(Veil);

        protected override void Draw(Painter painter)
        {
            var space = painter.Space;
            var area = Area;
            var scale = MathF.Min(area.Width / Shown.X, area.Height / Shown.Y);
            var toPicture = Matrix3x2.CreateTranslation(-lot.Middle)
                * Matrix3x2.CreateScale(scale)
                * Matrix3x2.CreateTranslation(area.Middle)
                * space;
            painter.Canvas.DrawColor(grass.Mix(Theme.Paper, Veil.Alpha / 255f));
            foreach (var neighbour in neighbours)
                Draw(neighbour, Pale);
            Draw(lot, default);
            painter.Space = space;

            void Draw(Lot drawn, Look look)
            {
                painter.Space = drawn.Object.ToWorld * toPicture;
                painter.Draw(drawn.Look, SKColors.White, look);
            }
        }
    }
}
