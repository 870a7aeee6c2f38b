/*
 * Shows the level and the share of it that is earned, either at once or as an animation. Changes
 * of the stored values go through OnChange to UpdateView, unless the player is in the kitchen or
 * the bar is filling. OnHeartShow then plays the held-back gain, and OnProgressingComplete brings
 * the view up to date.
 */
using Art;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>The level and its bar in the status bar. What an order has gained is shown with its hearts.</summary>
public sealed class ExpProgress(Progress slider, Element badge, Label levelText) : Component
{
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly User.ExperiencePersistence experience = null!;
    [Inject] private readonly Picket.HeartShowSubject heartShowSubject = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;

    /// <summary>
    /// Keeps a change of the stored values from making the bar jump while it fills.
    /// </summary>
    private bool isProgressing;
    /// <summary>
    /// The level the badge last showed, which can lag behind the stored one. OnHeartShow finds a
    /// level-up by comparing the two.
    /// </summary>
    private int shownLevel;

    public static Element Build()
    {
        var slider = new Progress(0, Theme.Love, thick: 40) { Inset = new(276, 20, 30, 64) };
        var levelText = new Label("LevelText", size: FontSize.Small + 2) { Color = Theme.Paper, Wraps = false, Inset = new(13, 0) };
        var badge = new Drawing("LevelBadge", 154, 46, static (pen, box) => pen.Slab(box, 23, Theme.LovePlate, lip: 0, line: 3.5f, shadow: 0))
        {
            Pin = new(0, 0, 114, 17),
            Children = [levelText],
        };
        var medal = new Icon(Icons.Medal, 104) { Pin = new(0, .5f, 6, 4) };
        return new Drawing("ExpProgressBar", Dock.PaintPlate)
        {
            Grow = 1,
            Components = [new ExpProgress(slider, badge, levelText), new HiddenBehindDialogs(), new HitArea()],
            Children = [SnowCap.Build(height: 32, margins: new(30, 0)), slider, badge, medal, CafeNameInputField.Build()],
        };
    }

    public void UpdateView()
    {
        slider.Value = experience.LevelExperienceRate;
        var label = level.IsMax() ? "Lv. MAX" : $"Lv. {level.Value}";
        // The badge bounces for a new level, but not when the empty label gets its first text.
        if (label != levelText.Text && levelText.Text != "")
            animPreset.PunchScale(badge, .25f);
        levelText.Text = label;
        shownLevel = level.Value;
    }

    protected override void Created()
    {
        Own(heartShowSubject.Stream.Subscribe(shown => OnHeartShow(shown.Duration)));
        Own(experience.ValueChangeAsObservable.Subscribe(_ => OnChange()));
        Own(level.ValueChangeAsObservable.Subscribe(_ => OnChange()));
    }

    protected override void FirstFrame() => UpdateView();

    /// <summary>What is gained in the kitchen waits for the hearts.</summary>
    private void OnChange()
    {
        // A change skipped here is not lost, as UpdateView reads the stored values when the
        // filling ends.
        if (!isProgressing && subScene.Current != SubScene.Scene.Kitchen)
            UpdateView();
    }

    private void OnHeartShow(float duration)
    {
        isProgressing = true;
        var hasNewLevel = level.Value > shownLevel;
        // A level-up needs two fillings, so each gets half: 2 seconds become 1 to the end of the
        // bar and 1 from its start.
        var seconds = hasNewLevel ? duration / 2 : duration;
        var filling = Stage.Tweens.Sequence(slider);
        // Without the reset to 0 the bar would run backwards from full to the new share. Several
        // levels gained at once still fill it just once.
        if (hasNewLevel)
            filling.Append(FillTo(1, seconds)).Call(() => slider.Value = 0);
        filling.Append(FillTo(experience.LevelExperienceRate, seconds)).OnEnd(OnProgressingComplete);
    }

    private Tween FillTo(float value, float seconds) => slider.FillTo(value, seconds).InRealTime(false);

    /// <summary>
    /// The badge gets its new level here, after the bar has stopped.
    /// </summary>
    private void OnProgressingComplete()
    {
        isProgressing = false;
        UpdateView();
    }
}
