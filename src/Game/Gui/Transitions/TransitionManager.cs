namespace Game;

/// <summary>Covers the game, takes the player elsewhere, and uncovers it again; all in real time.</summary>
public sealed class TransitionManager : Script
{
    /// <summary>Carries a <see cref="Game.Transition"/>.</summary>
    public Template TransitionTemplate = null!;

    [Dormant] public Signal OnTransitionBegin { get; } = new();

    /// <summary>The cover is closed, and the state is about to change.</summary>
    [Dormant] public Signal OnTransitionCutPointReached { get; } = new();

    [Dormant] public Signal OnTransitionEnd { get; } = new();

    public bool RunningTransition { get; private set; }

    /// <summary>Refused while another runs.</summary>
    /// <param name="cut">Takes the player elsewhere while the cover is closed.</param>
    public void Transition(TransitionSettings? transition, float startDelay, Action cut)
    {
        if (transition is null || RunningTransition) Log.Error("You have to assing a transition.");
        else Play(transition, startDelay, cut).Forget();
    }

    async Task Play(TransitionSettings settings, float startDelay, Action cut)
    {
        RunningTransition = true;
        Transition? cover = null;
        try
        {
            await Tasks.RealDelay(startDelay, LifeToken);
            OnTransitionBegin.Raise();
            cover = Objects.Create<Transition>(TransitionTemplate);
            cover.Begin(settings);
            await Tasks.RealDelay(settings.Adjusted(settings.TransitionTime), LifeToken);

            OnTransitionCutPointReached.Raise();
            cut();
            await Tasks.RealDelay(settings.Adjusted(settings.TransitionTime), LifeToken);

            cover.OnSceneLoad();
            await Tasks.RealDelay(settings.DestroyTime, LifeToken);
            OnTransitionEnd.Raise();
        }
        catch
        {
            // The cover survives scenes and managers: left standing, it would hide the game for good.
            Objects.Destroy(cover?.Object);
            throw;
        }
        finally
        {
            RunningTransition = false;
        }
    }
}
