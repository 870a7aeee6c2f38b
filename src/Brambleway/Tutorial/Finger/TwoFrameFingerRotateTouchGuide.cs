namespace Vesk.Tutorial;

/// <summary>A guide whose hand has one picture for pressing and one for the release.</summary>
public class TwoFrameFingerRotateTouchGuide : FingerRotateTouchGuide
{
    protected override void SetPressing(bool isPressing)
    {
        base.SetPressing(isPressing);
        Finger.IsPressing = isPressing;
    }
}
