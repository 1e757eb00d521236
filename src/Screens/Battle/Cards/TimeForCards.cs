namespace Screens;

/// <summary>
/// Finds the time for a choice of cards where a boss is: not in the first seconds of his fight, then only between two attacks,
/// and not over his death.
/// </summary>
sealed class TimeForCards : Script
{
    /// <summary>Real seconds from his arrival.</summary>
    const float Entrance = 8;

    /// <summary>Seconds from his death. If that wins the battle, nobody needs a card after them.</summary>
    const float Farewell = BossBody.DeathSeconds + 2;

    /// <summary>Real seconds after which the cards come whatever he does: of a boss in pieces, one or another may always attack.</summary>
    const float MostPatience = 14;

    public required GameplayStatesManager States;

    float fought, sinceDeath = Farewell;

    /// <param name="waited">Real seconds for which the cards have waited.</param>
    public bool HasCome(float waited) => States.CurrentLivingBoss is { } boss
        ? fought >= Entrance && (waited >= MostPatience || IsLull(boss))
        : sinceDeath >= Farewell;

    protected override void OnFrame(float dt)
    {
        if (States.CurrentLivingBoss is null)
        {
            fought = 0;
            sinceDeath += dt;
            return;
        }
        sinceDeath = 0;
        if (Clock.Scale > 0) fought += Clock.RealDelta;
    }

    static bool IsLull(SceneObject boss)
    {
        var bodies = Objects.All<MultiBossEnemyElement>().Select(element => element.Object).Prepend(boss);
        return bodies.Select(body => body.Get<Brain>()).All(brain => brain is not { State.IsLull: false });
    }
}
