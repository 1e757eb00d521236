namespace Screens;

/// <summary>Says what the battle is about, once the robot stands.</summary>
public sealed class GUILevelGoal : Script, IBusListener<LevelEvent>
{
    public bool ShowGoal = true;
    public Label GoalText = null!;
    /// <summary>Terms: the second is for the player's first battle.</summary>
    public string RegularGoalText = "", TutorialGoalText = "";
    /// <summary>Of the elastic easing.</summary>
    public float Amplitude = 1, Period = 0.8f;
    public float ShowDuration = 0.9f, ActiveDuration = 2, HideDuration = 0.6f;

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind != LevelEventKind.SpawnComplete || !ShowGoal) return;
        GoalText.Text = Texts.Translate(CurrentRun.Totals.BattleCount < 1 ? TutorialGoalText : RegularGoalText);
        var line = GoalText.UiRect;
        float outside = line.WaitOutside();
        Tweens.Sequence().BindTo(this).Append(line.TweenAnchoredX(0, ShowDuration).Eased(Ease.OutElastic, Amplitude, Period))
            .Wait(ActiveDuration).Append(line.TweenAnchoredX(outside, HideDuration).Eased(Ease.InElastic, Amplitude, Period))
            .OnComplete(() => line.Object.Active = false);
    }

    protected override void OnCreated() => GoalText.Object.Active = false;
    protected override void OnActivated() => LevelBus.Add(this);
    protected override void OnDeactivated() => LevelBus.Remove(this);
}
