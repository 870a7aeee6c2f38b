/*
 * Takes GetToday for the given hour and adds one day.
 */
using Engine;

namespace Vesk.Util;

public static partial class MoreUtil
{
    public static DateTime GetTomorrow(this Clocks clocks, int hour) => clocks.GetToday(hour).AddDays(1);
}
