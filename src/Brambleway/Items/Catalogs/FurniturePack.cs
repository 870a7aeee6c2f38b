/*
 * Numbers the furniture packs upwards from 1; a new one belongs at the end, so that stored numbers
 * keep their meaning.
 */
using Vesk.Util;

namespace Brambleway;

public static class FurniturePack
{
    /// <summary>The numbers are stored.</summary>
    [Stored("FurniturePack+Id")]
    public enum Id
    {
        Cozy = 1,
        BarbecueCamping,
        Greenery,
        HammockPicnic,
        LaundryDay,
        Patio,
        SwimmingPool,
        PicnicParty,
    }
}
