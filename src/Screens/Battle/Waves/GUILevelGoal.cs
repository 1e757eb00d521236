namespace Screens;

/// <summary>Says what the battle is about, once the robot stands.</summary>
public sealed class GUILevelGoal : Script, IBusListener<LevelEvent>
{
    /// <summary>How far it swings beyond its place, and how fast.</summary>
    const float Amplitude = 1, Period = 0.8f;

    const float ShowDuration = 0.9f, ActiveDuration = 2, HideDuration = 0.6f;

    TranslatedText goal = null!;
    string term = "", firstTerm = "";

    /// <param name="firstTerm">For a player's first battle, until it is continued.</param>
    public static SceneObject Build(string term, [Dormant] string firstTerm = "hud.goal.first") => Ui.Box("Goal")
        .ByShape((it, wide) => it.Across(Alignment.Top, 140, y: wide ? -140 : -320))
        .Holding(Ui.Text(term, Theme.ButtonText).Sized(980, 140).As(out TranslatedText line).Pinned(Alignment.Top, y: -70))
        .With(new GUILevelGoal { goal = line, term = term, firstTerm = firstTerm });

    public void OnBusEvent(LevelEvent e)
    {
        // A battle that goes on at its boss needs no goal: he announces himself.
        if (e.Kind != LevelEventKind.SpawnComplete || Objects.First<EnemySpawnContext>() is { WaitingBosses.Count: > 0 }) return;
        bool isFirstStart = PlayerProgress.Totals.BattleCount < 1 && !CurrentRun.Controller.HasLoadedLevelData;
        goal.Term = isFirstStart ? firstTerm : term;
        var line = goal.UiRect;
        float outside = line.WaitOutside();
        Tweens.Sequence().BindTo(this).Append(line.TweenAnchoredX(0, ShowDuration).Eased(Ease.OutElastic, Amplitude, Period))
            .Wait(ActiveDuration).Append(line.TweenAnchoredX(outside, HideDuration).Eased(Ease.InElastic, Amplitude, Period))
            .OnComplete(() => line.Object.Active = false);
    }

    protected override void OnCreated() => goal.Object.Active = false;
    protected override void OnActivated() => this.ListenToBus();
}
