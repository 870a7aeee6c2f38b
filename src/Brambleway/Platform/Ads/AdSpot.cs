using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One commercial: who advertises, the slogan, and the animated scene.</summary>
public sealed record AdSpot(string Name, string Breed, Language.Id Slogan, SKColor Color, Func<Element> Scene);
