/*
 * Chooses a box type for a grade and a parcel style for a box type, with every unlisted value
 * falling to a default arm.
 */
using Art;
using BoxType = Brambleway.FurnitureBox.BoxType;

namespace Brambleway;

/// <summary>Maps between grades, the boxes' grade indexes and box types, which are all numbered differently.</summary>
public static class BoxTypes
{
    /// <summary>By grade index.</summary>
    public static readonly IReadOnlyList<Grade> Grades = [Grade.Normal, Grade.Rare, Grade.Unique];

    /// <summary>
    /// An unlisted grade gives BoxType.Normal itself, not the caller's normal argument.
    /// </summary>
    public static BoxType Of(Grade grade, BoxType normal, BoxType rare, BoxType unique) => grade switch
    {
        Grade.Normal => normal,
        Grade.Rare => rare,
        Grade.Unique => unique,
        _ => BoxType.Normal,
    };

    extension(BoxType type)
    {
        public bool IsChristmasBox => type is BoxType.ChristmasNormal or BoxType.ChristmasRare or BoxType.ChristmasUnique;

        // Types outside the three plain ones are split by IsChristmasBox, so a newly added type
        // gets the Special style.
        public ParcelStyle Style => type switch
        {
            BoxType.Normal => ParcelStyle.Normal,
            BoxType.Rare => ParcelStyle.Rare,
            BoxType.Unique => ParcelStyle.Unique,
            _ => type.IsChristmasBox ? ParcelStyle.Christmas : ParcelStyle.Special,
        };
    }
}
