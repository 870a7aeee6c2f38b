/*
 * Chooses a drawing for a guide task by its description word, not by its id, so tasks that share a
 * word share an icon. Of returns a drawing action and paints nothing itself; the caller runs it
 * with a pen. Most arms hand back a ready icon, and the private methods compose the others from
 * toppings and animal heads. The descriptions listed in GuideTasks each have an arm here, and a
 * word without one falls back to Icons.Task.
 */
using Art;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>The guide's icon for each task.</summary>
public static class GuideSigns
{
    public static Action<Pen> Of(Word task) => task switch
    {
        Word.GetCoinFromTipJar => Till.JarSign,
        Word.SellIceCream => Icons.IceCream,
        Word.SellIceCreamToCheez => CheeseWithIceCream,
        Word.BuyChocolateCherryTopping => ChocolateAndCherry,
        Word.UseCatnipOrDogSnack => CatnipAndSnack,
        Word.NamingCafe or Word.NamingAnimalFriend => Icons.Edit,
        Word.GetNewFurniture1 or Word.GetNewFurniture3 or Word.PlaceNuggetBed => Icons.Chair,
        Word.LevelUp2 => Icons.Star,
        Word.LookAroundAlbum => Icons.Album,
        Word.LookAroundCatalog => Icons.Search,
        Word.BeFriendsWithDodo => Dodo,
        Word.BeFriendsWithNugget => Nugget,
        Word.BeFriend => Icons.Paw,
        Word.LevelUpFriend or Word.LevelUpFriendRepeat => Icons.Heart,
        Word.OpenGiftBox or Word.OpenGiftBoxRepeat or Word.OpenCloverBoxAtShop => Icons.Gift,
        Word.BuyCafeDeco => Icons.Flower,
        Word.OpenNewMyArea1 or Word.OpenNewMyAreaRepeat => Icons.Home,
        Word.TryRecycle1 or Word.TryRecycleRepeat or Word.BuyFurnitureWithRecycleCoin => Currency.RecycleCoin,
        Word.BuyFence or Word.PlaceFence or Word.BuyNewFenceAndPlace => Icons.Fence,
        Word.BuyTile or Word.PlaceTile or Word.BuyNewTileAndPlace => Icons.Tile,
        Word.UseFlyer => Currency.Flyer,
        Word.UpgradeAnything => Icons.Shop,
        Word.CaptureScreen => Icons.Camera,
        _ => Icons.Task,
    };

    /// <summary>
    /// Each topping gets its own place and scale, so the smaller chocolate (.66) sits left of the
    /// centre and the cherry (.86) right of it.
    /// </summary>
    private static void ChocolateAndCherry(Pen pen)
    {
        pen.At(-21, 14, -8, .66f, () => ToppingPiece.Chocolate.Draw(pen));
        pen.At(21, 0, 8, .86f, () => ToppingPiece.Cherry.Draw(pen));
    }

    private static void CatnipAndSnack(Pen pen)
    {
        pen.At(-22, 0, -10, .86f, () => ToppingPiece.Catnip.Draw(pen));
        pen.At(20, 4, 24, .84f, () => ToppingPiece.DogSnack.Draw(pen));
    }

    /// <summary>
    /// The head is drawn first, so that the ice cream lies over it where they overlap.
    /// </summary>
    private static void CheeseWithIceCream(Pen pen)
    {
        Head(pen, Breed.Cheese);
        pen.At(30, 24, 12, .56f, () => Icons.IceCream(pen));
    }

    private static void Dodo(Pen pen) => Head(pen, Breed.DoDo);

    private static void Nugget(Pen pen) => Head(pen, Breed.Nugget);

    /// <summary>
    /// The breed's enum name is the key for Breeds.Get, so renaming a member of that enum changes
    /// which entry is looked up.
    /// </summary>
    private static void Head(Pen pen, Breed breed) =>
        pen.At(0, 4, 0, 96 / Stills.HeadWidth, () => Stills.Head(Breeds.Get($"{breed}"), Mood.Happy).Draw(pen));
}
