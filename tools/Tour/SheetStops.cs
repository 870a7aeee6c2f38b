using Sheets;

namespace Tour;

/// <summary>All that the game can show, laid out with names and footprints.</summary>
public sealed class SheetStops : Stops
{
    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit() => Parallel.ForEach(Sheet.All, sheet =>
    {
        if (!IsWanted(sheet.Name, out var name))
            return;
        (sheet with { Name = name }).Save(Folder);
        Console.Out.WriteLine(name);
    });
}
