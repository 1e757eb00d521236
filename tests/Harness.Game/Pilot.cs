namespace Harness;

/// <summary>A simple player at the real input: steers by a <see cref="Kiting"/>, and answers whatever stops the battle.</summary>
public sealed class Pilot(Hands hands)
{
    /// <summary>How long the mind wanders.</summary>
    const float LapseSeconds = 1;

    readonly Kiting kiting = new();
    Vector2 intended;
    float awakeAt;
    int frames;

    public Skill Skill { get; set; } = Skill.Machine;

    /// <summary>False for one who answers the popups but never touches the stick.</summary>
    public bool Steers { get; set; } = true;

    /// <summary>Plays until it has happened, and then lets go.</summary>
    public void PlayUntil(Func<bool> done, float mostSeconds = 600)
    {
        // The clock may have begun anew since.
        awakeAt = 0;
        EngineTest.PlayUntil(IsDoneOrAct, mostSeconds);
        hands.State.LeftStick = Vector2.Zero;
        if (Skill.IsHuman) hands.Release(Key.Q);

        bool IsDoneOrAct()
        {
            hands.Release(Key.MouseLeft);
            if (done()) return true;
            PrepareFrame();
            return false;
        }
    }

    /// <summary>Sets the hands for the next frame, for a caller that steps the game itself.</summary>
    public void PrepareFrame()
    {
        hands.Release(Key.MouseLeft);
        if (frames++ % Skill.Reaction == 0) Act();
    }

    /// <summary>It declines boosters, so that the balance holds without them.</summary>
    static bool IsAnswer(Button button) => button is TranslatingButton || button.Get<AbilityCardElement>() is not null
        || (button.Object.Name == Content.Ui.Close && button.InParents<BoosterChoicePopup>() is not null)
        || button.Object.Name is "startWave" or "hud.continue" or "PlainContinue" or "BringItOn" or "hud.leave" or "hud.toGarage" or "hud.revive.free";

    void Act()
    {
        // A boss's arrival takes the stick out of a hand until that has let go.
        bool isIgnored = hands.State.LeftStick != Vector2.Zero && ActionKit.InputManager.Instance?.Movement == Vector2.Zero;
        hands.State.LeftStick = Clock.Scale > 0 && Steers && !isIgnored && BattleTest.Robot is { IsDead: false } robot
            ? Skill.IsHuman ? SteerAsHuman(robot) : kiting.Steer(robot, Skill)
            : Vector2.Zero;
        if (ActionKit.InputManager.Instance is { InvertInput: true }) hands.State.LeftStick = -hands.State.LeftStick;
        if (Clock.Scale == 0) Answer();
    }

    Vector2 SteerAsHuman(ActionKit.Character robot)
    {
        hands.State[Key.Q] = Happens(Skill.SkillPresses);
        if (Clock.RealNow < awakeAt) return intended;
        if (Happens(Skill.Lapses))
        {
            awakeAt = Clock.RealNow + LapseSeconds;
            return intended = Rand.Pick([intended, Vector2.Zero]);
        }
        var now = intended;
        intended = kiting.Steer(robot, Skill, now, underWay: Skill.Reaction * EngineTest.FrameTime);
        return now;
    }

    bool Happens(float timesASecond) => Rand.Value < timesASecond * Skill.Reaction * EngineTest.FrameTime;

    void Answer()
    {
        var answers = Objects.All<Button>().FindAll(button =>
            button.Reacts && IsAnswer(button) && button.IsReachable && Intent.Hears(button.InParents<FocusScope>(), button));
        if (answers.Count == 0) return;
        hands.State.Pointer = Choose(answers).TouchPoint;
        hands.Hold(Key.MouseLeft);
    }

    Button Choose(List<Button> answers)
    {
        if (!Skill.IsHuman || !answers.TrueForAll(button => button.Get<AbilityCardElement>() is not null)) return answers[0];
        return Rand.Value < Skill.Planning
            ? answers.MaxBy(button => CardPlan.Worth(button.Require<AbilityCardElement>().Id))!
            : Rand.Pick(answers);
    }
}
