using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Sets the volume of the game. When the knob is released, a sound tells how loud that is.</summary>
public sealed class VolumeSlider : UpdatableUIView
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private Slider Slider => (Slider)Object;

    public override void UpdateView() => Slider.Value = soundPlayer.Volume / 100f;

    protected override void Created()
    {
        Slider.Changed = value => soundPlayer.Volume = (int)MathF.Round(value * 100);
        Slider.Released = () => soundPlayer.PlayOneShotEffect(SoundId.ButtonClick);
    }
}
