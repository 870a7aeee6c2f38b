using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Animation;
using Vesk.Third;

namespace Brambleway;

/// <summary>The level and its bar in the status bar. It grants the experience of each rated order, and fills while the hearts show.</summary>
public sealed class ExpProgress(Progress slider, Element medal, Label levelText) : Component
{
    private const int ExperiencePerHeart = 100;

    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly User.ExperiencePersistence experience = null!;
    [Inject] private readonly Evaluator.EvaluateCompleteSubject evaluateCompleteSubject = null!;
    [Inject] private readonly Picket.HeartShowSubject heartShowSubject = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly Buffer buffer = null!;
    [Inject] private readonly Deco deco = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly FacebookManager facebookManager = null!;

    private bool isProgressing;
    private int preLevel;
    private int afterLevel;

    public static Element Build()
    {
        var slider = new Progress(0, Theme.Love, thick: 40) { Inset = new(250, 20, 30, 64) };
        var levelText = new Label("LevelText", size: FontSize.Small + 2) { Color = Theme.Paper, Wraps = false, Inset = new(7, 0) };
        var badge = new Drawing("LevelBadge", 134, 46, static (pen, box) => pen.Slab(box, 23, Theme.LovePlate, lip: 0, line: 3.5f, shadow: 0))
        {
            Pin = new(0, 0, 114, 17),
            Children = [levelText],
        };
        var medal = new Icon(Icons.Medal, 104) { Pin = new(0, .5f, 6, 4), Children = [new Icon(Icons.Heart, 50)] };
        return new Drawing("ExpProgressBar", Dock.PaintPlate)
        {
            Grow = 1,
            Components = [new ExpProgress(slider, medal, levelText), new HiddenBehindDialogs(), new HitArea()],
            Children = [SnowCap.Build(height: 32, margin: 30), slider, badge, medal, CafeNameInputField.Build()],
        };
    }

    /// <summary>Each bonus is a share of the base, so they add up.</summary>
    public int ApplyBuff(int exp) =>
        exp + deco.GetExtraExperience(breedDic.Get(orderPad.GuestBreed).Species, exp) + (buffer.IsBuffing(Buffer.Id.DogCatBook) ? exp : 0);

    public void UpdateView()
    {
        slider.Value = experience.LevelExperienceRate;
        var label = level.IsMax() ? "Lv. MAX" : $"Lv. {level.Value}";
        if (label != levelText.Text && levelText.Text != "")
            animPreset.PunchScale(medal, .25f);
        levelText.Text = label;
    }

    public void ProgressTo(float value, float duration)
    {
        isProgressing = true;
        FillTo(value, duration).OnEnd(OnProgressingComplete);
    }

    protected override void Created()
    {
        Own(evaluateCompleteSubject.Stream.Subscribe(rating => OnEvaluateComplete(rating.PureRate)));
        Own(heartShowSubject.Stream.Subscribe(shown => OnHeartShow(shown.Duration)));
        Own(experience.ValueChangeAsObservable.Where(_ => !isProgressing).Subscribe(_ => UpdateView()));
        Own(level.ValueChangeAsObservable.Where(_ => !isProgressing).Subscribe(_ => UpdateView()));
    }

    protected override void FirstFrame() => UpdateView();

    /// <summary>An order raises the level by one at most.</summary>
    private void OnEvaluateComplete(int hearts)
    {
        if (hearts == 0)
            return;
        preLevel = level.Value;
        isProgressing = true;
        experience.AddValue(ApplyBuff(hearts * ExperiencePerHeart));
        if (experience.IsExperienceEnough() && level.Value < level.GetMax())
        {
            level.AddValue(1);
            facebookManager.LogAchievedLevelEvent(level.Value);
            analytics.LogEvent($"level_up_{level.Value}");
        }
        afterLevel = level.Value;
    }

    private void OnHeartShow(float duration)
    {
        if (!isProgressing)
            return;
        var seconds = duration / (afterLevel - preLevel + 1);
        var filling = Stage.Tweens.Sequence(slider);
        if (afterLevel > preLevel)
            filling.Append(FillTo(1, seconds)).Call(() => slider.Value = 0);
        filling.Append(FillTo(experience.LevelExperienceRate, seconds)).OnEnd(OnProgressingComplete);
    }

    private Tween FillTo(float value, float seconds) => slider.FillTo(value, seconds).InRealTime(false);

    private void OnProgressingComplete()
    {
        isProgressing = false;
        UpdateView();
    }
}
