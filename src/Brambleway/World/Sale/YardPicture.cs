using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>
/// A lot as it stands in the park now, with all that grows on it. Around it lie its paler neighbours: other lots, and grass with what the
/// player has put there.
/// </summary>
public sealed class YardPicture : Layers
{
    private const float Frame = 12;

    public YardPicture(Lot lot, SKColor grass)
        : base(nameof(YardPicture))
    {
        Height = 520;
        Children =
        [
            new Drawing("YardFrame", static (pen, box) => pen.Slab(box, 30, Theme.Paper, 6, 4, .25f)),
            new Layers("Sight") { Inset = Frame, Clips = true, Children = [new Ground(lot, grass)] },
        ];
    }

    private sealed class Ground(Lot lot, SKColor grass) : Layers("Ground")
    {
        /// <summary>Of the lot, with some of the paths around it and the crowns over its edge.</summary>
        private static readonly Vector2 Shown = new(Yard.Size * 1.04f, Yard.Size * Isometric.CellHeight * 1.1f);

        private static readonly SKColor Veil = Theme.Paper.WithAlpha(135);

        /// <summary>A veil and no transparency: the woods overlap.</summary>
        private static readonly Look Pale = Look.SilhouetteOf(Veil);

        private readonly Lot lot = lot;

        /// <summary>From back to front.</summary>
        private readonly Part[] parts = [.. LotsAround(lot).Concat(ThingsAround(lot)).OrderByDescending(static part => part.Y)];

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
            foreach (var part in parts)
            {
                // The front of a piece, for example, is gone as soon as its guest leaves.
                if (part.Sprite() is not { } sprite)
                    continue;
                painter.Space = part.Object.ToWorld * toPicture;
                painter.Draw(sprite, SKColors.White, part.Object == lot.Object ? default : Pale);
            }
            painter.Space = space;
        }

        private static IEnumerable<Part> LotsAround(Lot lot) => lot.Object.Scene!.Root.GetBelow<Lot>()
            .Where(other => Vector2.Distance(other.Middle, lot.Middle) <= Yard.Size)
            .Select(static other => new Part(other.Object, () => other.Look, other.Middle.Y));

        private static IEnumerable<Part> ThingsAround(Lot lot) =>
            from thing in lot.Object.Scene!.Root.GetBelow<ItemSprites>()
            where Area.Around(lot.Middle, Shown).Contains(thing.Object.WorldPosition)
            from picture in thing.Group.GetBelow<Picture>()
            where picture is { IsEnabled: true, Sprite: not null }
            select new Part(picture.Object, () => picture.Sprite, thing.Object.WorldPosition.Y);

        private readonly record struct Part(SceneObject Object, Func<Sprite?> Sprite, float Y);
    }
}
