/*
 * Names and describes the sprites for cones, cream, topping heaps and the trash can as extension
 * methods on KitchenSprites. Each method builds a name from what its drawing depends on and passes
 * it to Get with the bounds and the drawing. Register calls them ahead of use, so that the
 * RequestAll which Kitchen makes while a guest orders covers them before the kitchen slides in.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The sprites that change during a visit.</summary>
public static class KitchenPictures
{
    /// <summary>
    /// Shared by the rims of tip and stream; the coil's rim passes a value of its own.
    /// </summary>
    private const float RimWidth = 5;

    /// <summary>
    /// Coil, bed and coil rim share these bounds, so the three line up when placed at the same
    /// point.
    /// </summary>
    private static readonly SKRect CoilBounds = new(-200, -84, 200, 112);
    private static readonly SKRect TipBounds = new(-100, -150, 100, 76);
    private static readonly SKRect SliceBounds = new(-52, -66, 52, 66);

    extension(KitchenSprites sprites)
    {
        // Front and behind use the cone's own bounds, so that the two halves meet around the cream
        // drawn between them.
        public Sprite ConeFront(ConeShape cone) => sprites.Get($"ConeFront {cone.Name}", new(cone.Bounds, cone.Front), false);

        public Sprite ConeBehind(ConeShape cone) => sprites.Get($"ConeBehind {cone.Name}", new(cone.Bounds, cone.Behind), false);

        public Sprite ConeTop(ConeShape cone) => sprites.Get($"ConeTop {cone.Name}", ConeRack.Top(cone), false);

        public Sprite ConeStack(ConeShape cone) => sprites.Get($"ConeStack {cone.Name}", ConeRack.Stack(cone), false);

        public Sprite MissingCone(ConeShape cone) => sprites.Get($"MissingCone {cone.Name}", KitchenProps.MissingCone(cone), false);

        public Sprite Coil(Swirl swirl) => sprites.Get($"Coil {swirl.Name}", new(CoilBounds, swirl.Coil), false);

        public Sprite Bed(Swirl swirl) => sprites.Get($"Bed {swirl.Name}", new(CoilBounds, swirl.Bed), false);

        public Sprite CoilRim(Swirl swirl) =>
            sprites.Get($"CoilRim {swirl.Name}", new(CoilBounds, pen => swirl.CoilRim(pen, .1f)), false);

        public Sprite Tip(Swirl swirl) => sprites.Get($"Tip {swirl.Name}", new(TipBounds, swirl.Tip), false);

        public Sprite TipRim(Swirl swirl) =>
            sprites.Get($"TipRim {swirl.Name}", new(TipBounds, pen => swirl.TipRim(pen, RimWidth)), false);

        public Sprite Drip(Swirl swirl) => sprites.Get($"Drip {swirl.Name}", new(new(-40, -20, 40, 90), swirl.Drip), false);

        public Sprite Stream(Swirl swirl) => sprites.Get($"Stream {swirl.Name}", new(SliceBounds, swirl.StreamSlice), false);

        public Sprite StreamRim(Swirl swirl) =>
            sprites.Get($"StreamRim {swirl.Name}", new(SliceBounds, pen => swirl.StreamRim(pen, RimWidth)), false);

        public Sprite FlavorScreen(Swirl swirl) => sprites.Get($"Screen {swirl.Name}", MachineArt.FlavorScreen(swirl), false);

        // The drawing depends on the piece and on most, so both belong in the name; otherwise
        // heaps of different sizes would share one.
        public Sprite Heap(ToppingPiece piece, int most) =>
            sprites.Get($"Heap {piece.Name} {most}", ToppingChest.Heap(piece, most), false);

        // Leaves Get's last argument at its default, where the other sprites here pass false.
        public Sprite TrashCan(bool isFull) => sprites.Get($"TrashCan {isFull}", TrashBin.Can(isFull));

        public Sprite TrashTag(bool isFull) => sprites.Get($"TrashTag {isFull}", TrashBin.Tag(isFull), false);

        /// <summary>Asks for each of these sprites once, so that <see cref="KitchenSprites.RequestAll"/> includes it.</summary>
        public void Register(IEnumerable<ConeShape> cones, IEnumerable<Swirl> swirls)
        {
            // The returned sprites are dropped, as only the asking matters. Each cone brings five,
            // so three shapes make 15. A sprite method added above needs its call here too.
            foreach (var cone in cones)
            {
                sprites.ConeFront(cone);
                sprites.ConeBehind(cone);
                sprites.ConeTop(cone);
                sprites.ConeStack(cone);
                sprites.MissingCone(cone);
            }
            // Nine for each swirl, the flavour's screen on the machine included.
            foreach (var swirl in swirls)
            {
                sprites.Coil(swirl);
                sprites.Bed(swirl);
                sprites.CoilRim(swirl);
                sprites.Tip(swirl);
                sprites.TipRim(swirl);
                sprites.Drip(swirl);
                sprites.Stream(swirl);
                sprites.StreamRim(swirl);
                sprites.FlavorScreen(swirl);
            }
            // Only these two toppings are registered as heaps, each in the sizes that
            // AdsToppingBehaviour lists; a size missing from that list isn't asked for here.
            foreach (var size in AdsToppingBehaviour.HeapSizes)
            {
                sprites.Heap(ToppingPiece.DogSnack, size);
                sprites.Heap(ToppingPiece.Catnip, size);
            }
            // The can can change between empty and full during a visit, so both states are
            // registered, each with its tag.
            foreach (var isFull in (bool[])[false, true])
            {
                sprites.TrashCan(isFull);
                sprites.TrashTag(isFull);
            }
        }
    }
}
