using Art;

namespace Brambleway.Tests;

public sealed class MovementTests
{
    /// <summary>The game may stay open at a wild place for weeks.</summary>
    [Fact]
    public void The_details_of_a_place_move_after_a_month_as_on_the_first_day()
    {
        const int seconds = 8;
        const double month = 30 * 24 * 3600;
        Movement[] movements =
        [
            Movements.Sway(degrees: 10, seconds),
            Movements.Drift(x: 100, y: 0, seconds),
            Movements.Ride(radius: 100, seconds, phase: 0),
        ];
        foreach (var movement in movements)
        {
            for (var time = .01; time < seconds; time += 1 / 60.0)
            {
                var (early, late) = (movement(time), movement(month + time));
                Assert.Equal(early.X, late.X, .01f);
                Assert.Equal(early.Turn, late.Turn, .01f);
            }
        }
    }
}
