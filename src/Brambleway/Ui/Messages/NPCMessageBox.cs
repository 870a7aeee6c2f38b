using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A message box with a speaking character on top.</summary>
public sealed class NPCMessageBox : MessageBox
{
    /// <summary>Its width in landscape, where most speeches take two lines.</summary>
    private const float WideBox = 1500;

    /// <summary>In landscape, the speaker hides the bench that stands beside the first yard.</summary>
    private const float WideShift = -60;

    [Inject("HudPieces")] private readonly SceneObject hudPieces = null!;

    private readonly Layers npc = new("NPC") { Pin = new(0, 1), Width = 440, Height = 440 };
    private readonly Ribbon name = new("", Theme.Love) { Pin = new(0, 1), Pivot = new(.5f, 1), Active = false };
    private readonly Icon topicSign = new(Icons.Speech, 170);
    private readonly Balloon topic = new("Topic", isRightOfSpeaker: true) { Pin = new(0, 1), Active = false };

    /// <summary>Where the speaker is in the world of the interface; null while nobody speaks.</summary>
    public Area? SpeakerArea => IsShowing ? npc.WorldArea : null;

    /// <summary>Changes the speaker; without a name there is no ribbon.</summary>
    public NPCMessageBox SetNPC(Element portrait, string called = "")
    {
        npc.ReplaceChildren(portrait);
        topic.Active = false;
        name.Words = called;
        name.Active = called != "";
        return this;
    }

    /// <summary>Shows a picture in a balloon beside the speaker; null shows none.</summary>
    public void SetTopic(Action<Pen>? sign)
    {
        topic.Active = sign != null;
        if (sign == null)
            return;
        topicSign.Sign = sign;
        topic.Scale = new(.7f);
        topic.ScaleTo(1, .25f).By(PopTweens.Curve).InRealTime();
    }

    /// <summary>The box would cut through the HUD's buttons. The purses stay.</summary>
    protected override void ShowingChanged() => ((Element)hudPieces).FadeTo(IsShowing ? 0 : 1, .2f).InRealTime();

    protected override Element Build(Label text)
    {
        var box = base.Build(text);
        var size = box.SizeDelta;

        // Low on the screen: the speeches are about what stands in the middle.
        box.Pin = new(.5f, .035f);
        text.VerticalAlign = .5f;
        text.Height = 230;
        npc.Pivot = new(0, 0);
        box.Add(npc);
        npc.SiblingIndex = 0;
        var scrim = new Scrim(height: 1000);
        box.Add(scrim);
        scrim.SiblingIndex = 0;
        box.Add(name);
        topic.Add(topicSign);
        box.Add(topic);
        FitToWindow(Fit);
        return box;

        void Fit()
        {
            var isWide = Stage.View.IsLandscape;
            box.Width = isWide ? WideBox : size.X;
            box.Height = isWide ? size.Y - 90 : size.Y;
            text.Height = isWide ? 140 : 230;
            var shift = isWide ? WideShift : 0;
            npc.AnchoredPosition = new(20 + shift, -70);
            name.AnchoredPosition = new(240 + shift, 56);
            topic.AnchoredPosition = new(414 + shift, 320);
        }
    }
}
