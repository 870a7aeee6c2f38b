using System.Numerics;
using Brambleway;
using Engine;
using Vesk.Tutorial;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Player;

/// <summary>
/// A scripted new player: copies the tutorial finger with real input, clicks through speeches, and answers simple dialogs.
/// </summary>
public sealed class Novice(ScenePlayer play)
{
    private const int PatienceSeconds = 60;
    private const int PaintAfterSeconds = 8;
    private const int MostMoves = 24_000;

    private static readonly string[] Answers = ["Ok", "Close"];

    private readonly HashSet<Step> clicked = [];

    /// <summary>How the next pours end; after these, inside the band.</summary>
    public Queue<LetGo> Pours { get; } = [];

    /// <summary>Called while the finger presses, before the novice copies it.</summary>
    public Action? SeesFinger { get; set; }

    /// <summary>Called when a text of a speech is complete.</summary>
    public Action? Reads { get; set; }

    /// <summary>The first click of each step is a double click.</summary>
    public bool ClicksTwice { get; set; }

    public Step Current => play.Application.Get<TutorialManager>().CurrentTutorial;

    /// <summary>A box that waits to be opened shows a finger of its own.</summary>
    public TwoFrameFingerRotateDesGoTouchGuide Guide =>
        play.Get<FurnitureBoxPopUp>().Object.GetBelow<TwoFrameFingerRotateDesGoTouchGuide>().FirstOrDefault()
        ?? play.Get<TwoFrameFingerRotateDesGoTouchGuide>();

    private double Now => play.Stage.Clocks.Real.Seconds;

    public Vector2 FingerPixel => play.Find("UICamera").Get<Camera>().WorldToWindow(Guide.Circle.WorldPosition);

    /// <summary>Follows the running sequence to its end.</summary>
    public void Finish() => FollowUntil(Step.None);

    public void FollowUntil(Step goal) => FollowUntil(() => Current == goal);

    public void FollowUntil(Func<bool> isThere)
    {
        var step = Current;
        var since = Now;
        for (var moves = 0; !isThere(); moves++)
        {
            if (step != Current)
            {
                step = Current;
                since = Now;
            }
            if (Now - since > PatienceSeconds || moves > MostMoves)
                throw new TimeoutException($"Stuck at {Current}; the finger is {(Guide.IsShowing ? $"at {FingerPixel}" : "hidden")}.");
            // Painting is slow, and only things of the park and the kitchen need it to be found.
            if (moves % 30 == 0 && Now - since > PaintAfterSeconds)
                play.Paint();
            Act();
        }
    }

    /// <summary>Answers what a finished tutorial has left open, and returns to the park.</summary>
    public void CloseEverything()
    {
        play.Wait(seconds: .5);
        while (play.Get<OverlayList>().Showing.Count > 0)
        {
            if (Guide.IsShowing)
            {
                Act();
                continue;
            }
            if (!Answer())
                play.Stage.Input.PressBack();
            play.Wait(seconds: .5);
        }
    }

    private void Act()
    {
        if (Guide is { IsPressing: true, Circle.Opacity: > .9f })
            CopyFinger();
        else if (Guide.IsShowing || !(Dismiss() || Read() || Answer() || LeaveKitchen()))
            play.Step();
    }

    private void CopyFinger()
    {
        SeesFinger?.Invoke();
        switch (Guide.Description)
        {
            case TwoFrameFingerRotateDesGoTouchGuide.DesType.TouchAndHold:
                play.Stage.Input.Press(FingerPixel);
                new Cook(play).HoldUntil(Pours.TryDequeue(out var when) ? when : LetGo.InsideTheBand);
                play.Stage.Input.Release();
                play.Step();
                break;
            default:
                TapOrDrag();
                break;
        }
    }

    /// <summary>Watches the gesture to its release, then repeats it at the same speed.</summary>
    private void TapOrDrag()
    {
        var (from, to) = (FingerPixel, FingerPixel);
        for (; Guide.IsPressing; play.Step())
            to = FingerPixel;
        if (!Guide.IsShowing)
            return;
        if (Vector2.Distance(from, to) >= 30)
        {
            play.Drag(from, to, seconds: 1);
            return;
        }
        var isDouble = ClicksTwice && clicked.Add(Current);
        play.TapAt(to);
        if (isDouble)
            play.TapAt(to);
    }

    /// <summary>What lies over the game: the question whether to quit, the splash, an ad or the store.</summary>
    private bool Dismiss()
    {
        var platform = play.Find("PlatformCanvas");
        if ((platform.FindActive("Close") ?? platform.FindActive("Cancel")) is { } close)
            play.TapAt(play.PixelOf(close.Get<HitArea>()));
        else if (play.Get<AndroidQuitDialog>().IsShowing)
            play.Stage.Input.PressBack();
        else if (!play.Application.Get<SplashScreen>().IsShowing && !play.IsAdShowing())
            return false;
        play.Step();
        return true;
    }

    /// <summary>An order taken during a later tutorial has no finger; the guest gets what is in hand.</summary>
    private bool LeaveKitchen()
    {
        if (Current <= Step.DoneWelcome || play.Get<SubScene>().Current != SubScene.Scene.Kitchen || play.Get<Paw>().IsTaking)
            return false;
        play.Wait(seconds: 2);
        new Cook(play).HandOver();
        return true;
    }

    private bool Read()
    {
        if (!play.Get<NPCMessageBox>().IsShowing)
            return false;
        var text = (Label)play.Find("NPCMessageBox/Container/Panel/Text");
        if (text.Length > 0 && text.Shown == int.MaxValue)
            Reads?.Invoke();
        play.TapAt(play.PixelOf(play.Find("NPCMessageBox/TapArea").Get<HitArea>()));
        play.Step(5);
        return true;
    }

    private bool Answer()
    {
        if (play.Get<OverlayList>().Showing is not [.., not Window and var top])
            return false;
        play.Wait(seconds: .5);
        if (!top.IsShowing || Guide.IsShowing)
            return true;
        var button = Answers.Select(top.Object.FindActive).FirstOrDefault(found => found != null);
        if (button != null)
            play.TapAt(play.PixelOf(button.Get<HitArea>()));
        else if (top is FurnitureBoxPopUp or PetBoxPopUp)
            play.Swipe(-.9f);
        else
            play.Stage.Input.PressBack();
        return true;
    }
}
