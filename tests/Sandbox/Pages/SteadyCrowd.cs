namespace Sandbox;

/// <summary>Keeps a crowd of one kind round a robot that cannot die: something to try a weapon or an effect on.</summary>
public sealed class SteadyCrowd : Script
{
    public Template Kind = Foes.Chaser;
    public int Count = 40;
    public float NearestSpawn = 7, FarthestSpawn = 13;

    protected override void OnStarted() => Require<Arena>().Robot.Health!.Immune = true;

    protected override void OnFrame(float dt)
    {
        var arena = Require<Arena>();
        while (arena.Enemies.Count < Count) arena.Spawn(Kind, arena.Around(Rand.Range(NearestSpawn, FarthestSpawn)));
    }
}
