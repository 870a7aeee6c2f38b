using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One commercial: its words, the animal, colour and goods of its banner, its jingle, and what moves before its backdrop.</summary>
public sealed record AdSpot(
    Language.Id Brand,
    Language.Id Slogan,
    Language.Id Tagline,
    BreedScriptableDictionary.Key Breed,
    SKColor Color,
    string Jingle,
    Action<PosterPen> Backdrop,
    Func<AdSpot, Element[]> Cast,
    Action<PosterPen> Goods,
    float GoodsReach = 50)
{
    public Element Scene() => new Backdrop(Backdrop) { Width = 0, Height = 0, Children = Cast(this) };
}
