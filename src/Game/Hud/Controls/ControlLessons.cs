using ActionKit;

namespace Game;

/// <summary>Shows a newcomer the controls one after the other, each until it has been tried: walking, the skill, aiming.</summary>
public sealed class ControlLessons : Script
{
    /// <summary>Seconds of walking, and of aiming, that count as a try.</summary>
    const float WalkSeconds = 1.5f, AimSeconds = 0.7f;

    /// <summary>Seconds between two hints, and in which one fades in or out.</summary>
    const float RestSeconds = 3, FadeSeconds = 0.3f;

    /// <summary>Seconds after which an ignored hint gives way to the next. That for walking never does.</summary>
    const float Patience = 14;

    public UiGroup Move = null!, Skill = null!, Aim = null!;
    public BaseDraggableButton SkillButton = null!;

    /// <summary>Whoever has finished this many battles needs no hints.</summary>
    public int BattlesToLearn = 3;

    UiGroup[] hints = [];
    int current;
    float walked, aimed;
    bool usedSkill;

    /// <summary>Negative during the rest before the current hint.</summary>
    float shownFor;

    protected override void OnStarted()
    {
        hints = [Move, Skill, Aim];
        foreach (var hint in hints) hint.Alpha = 0;
        Object.Active = CurrentRun.Totals.BattleCount < BattlesToLearn;
    }

    protected override void OnFrame(float dt)
    {
        if (InputManager.Instance is not { } input) return;
        if (input.Movement != Vector2.Zero) walked += dt;
        if (input.Aim != Vector2.Zero) aimed += dt;
        usedSkill |= SkillButton.Cooldown is { Ready: false };
        shownFor += dt;

        var hint = hints[current];
        bool isDone = WasTried(hint) || (hint != Move && shownFor > Patience);
        hint.Alpha += (isDone || shownFor < 0 ? -dt : dt) / FadeSeconds;
        if (!isDone || hint.Alpha > 0) return;
        shownFor = -RestSeconds;
        current++;
        Object.Active = current < hints.Length;
    }

    bool WasTried(UiGroup hint)
    {
        if (hint == Move) return walked >= WalkSeconds;
        return hint == Skill ? usedSkill : aimed >= AimSeconds;
    }
}
