using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The splash over the trash can when an ice cream lands in it.</summary>
public sealed class TrashCrumbs(Particles splash) : Component
{
    private static readonly SKColor Wafer = new(0xF0, 0xB7, 0x65);

    /// <summary>Without cream there are crumbs of the cone.</summary>
    public void Play(SKColor? cream)
    {
        splash.Object.Active = false;
        splash.Tint = cream ?? Wafer;
        splash.Object.Active = true;
    }
}
