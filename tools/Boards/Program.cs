/*
 * Opens the one board named on the command line in a desktop window and runs it until the loop
 * ends; a missing, unknown or additional argument ends with code 1 before a window exists.
 */
using System.Globalization;
using Boards;
using Brambleway;
using Desktop;

// dotnet run --project tools/Boards -- sounds | effects | grid
Action<App>? open = args switch
{
    ["sounds"] => SoundBoard.Show,
    ["effects"] => EffectsBoard.Show,
    ["grid"] => GridBoard.Show,
    _ => null,
};
if (open == null)
{
    Console.Error.WriteLine("Name a board: sounds, effects or grid.");
    return 1;
}

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var folder = Directory.CreateTempSubdirectory("brambleway");
using (var window = new DesktopWindow("Brambleway boards"))
using (var loudspeaker = new Loudspeaker())
using (var game = new App(window, loudspeaker, TimeProvider.System, new Random(), folder.FullName))
{
    open(game);
    new Loop(window, loudspeaker, game.Stage).Run();
}
// Comes after the block, which has by then disposed the game.
folder.Delete(recursive: true);
return 0;
