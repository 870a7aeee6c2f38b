/*
 * Maps a grade to its label, colour and star count through switches whose default arm treats any
 * undeclared value as Normal.
 */
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The visual style of each grade.</summary>
public static class Grades
{
    extension(Grade grade)
    {
        public Language.Id Name => grade switch
        {
            Grade.Unique => Language.Id.Unique,
            Grade.Rare => Language.Id.Rare,
            _ => Language.Id.Normal,
        };

        public SKColor Color => grade switch
        {
            Grade.Unique => Theme.Unique,
            Grade.Rare => Theme.Rare,
            _ => Theme.Normal,
        };

        // A cast would swap two grades: Unique has the value 2 but three stars, Rare the value 3
        // but two.
        public int Stars => grade switch
        {
            Grade.Unique => 3,
            Grade.Rare => 2,
            _ => 1,
        };
    }
}
