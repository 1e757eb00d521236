namespace Screens;

/// <summary>Finds the time for a choice of cards while a boss lives: not in the first seconds of his fight, and then between two attacks.</summary>
sealed class BossTruce : Script
{
    /// <summary>Real seconds from his arrival.</summary>
    const float Entrance = 8;

    /// <summary>Real seconds after which the cards come whatever he does: of a boss in pieces, one or another may always attack.</summary>
    const float MostPatience = 14;

    public required GameplayStatesManager States;

    float fought;

    /// <param name="waited">Real seconds for which the cards have waited.</param>
    public bool LeavesTime(float waited) => States.CurrentLivingBoss is not { } boss
        || (fought >= Entrance && (waited >= MostPatience || IsLull(boss)));

    protected override void OnFrame(float dt)
    {
        if (States.CurrentLivingBoss is null) fought = 0;
        else if (Clock.Scale > 0) fought += Clock.RealDelta;
    }

    static bool IsLull(SceneObject boss)
    {
        var bodies = Objects.All<MultiBossEnemyElement>().Select(element => element.Object).Prepend(boss);
        return bodies.Select(body => body.Get<Brain>()).All(brain => brain is not { State.IsLull: false });
    }
}
