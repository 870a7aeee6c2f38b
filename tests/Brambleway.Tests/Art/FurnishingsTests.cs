/*
 * Checks each furnishing by recording its drawing: it must be visible, touch the ground within its
 * cells and have its seats there. Faults are gathered as texts, so one failure names each piece
 * concerned.
 */
using Art;

namespace Brambleway.Tests;

public class FurnishingsTests
{
    [Fact]
    public void Every_piece_has_a_picture_on_its_cells_and_seats_over_them()
    {
        Assert.Empty(Furnishings.All.SelectMany(piece => Faults(piece.Value).Select(fault => $"{piece.Key}: {fault}")));
    }

    private static IEnumerable<string> Faults(Item item)
    {
        // In cells: a contact may reach .1 beyond the edge.
        const float tolerance = .1f;
        using var recording = new Recording(item);
        var (picture, _) = recording.Render(scale: .5f, recording.DrawBody);
        using (picture)
        {
            if (picture.Width < 8 || picture.Height < 8)
                yield return "nothing to see";
        }

        var contact = recording.Contact;
        if (contact.Left < -tolerance || contact.Top < -tolerance
            || contact.Right > item.Width + tolerance || contact.Bottom > item.Depth + tolerance)
        {
            yield return $"touches the ground at {contact} outside its {item.Width} x {item.Depth} cells";
        }

        // Seats get no tolerance, but one exactly on the edge passes.
        foreach (var seat in item.Seats.Where(seat =>
            seat.At.X < 0 || seat.At.Y < 0 || seat.At.X > item.Width || seat.At.Y > item.Depth))
        {
            yield return $"a seat at {seat.At} lies outside its {item.Width} x {item.Depth} cells";
        }
    }
}
