/*
 * Feeds seeded random input to the game, restarts it midway and fails on any exception.
 */
using Player;

namespace Brambleway.Tests;

public sealed class RandomPlayTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brambleway").FullName;

    [Theory]
    [InlineData(null, 3)]
    [InlineData(GameState.Level7WithFriends, 1)]
    public void Random_input_and_a_restart_break_nothing(GameState? start, int seed)
    {
        // Disposed when the test method ends, before Dispose deletes the folder.
        using var player = new RandomPlayer(seed, start, folder);

        // The exception is caught so that the failure can list the last deeds before it.
        var fault = Record.Exception(() =>
        {
            player.PlayUntil(TimeSpan.FromMinutes(2));
            player.Restart();
            player.PlayUntil(player.Played);
        });

        Assert.True(fault == null, $"{string.Join('\n', player.LastDeeds)}\n{fault}");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
