using System.Collections;

namespace Screens;

/// <summary>The moment of a run: back in the fight, light in the evolved weapon's colour rolls over the field, and a ribbon names it.</summary>
sealed class EvolutionMoment : Script
{
    const float Shake = 0.7f;

    /// <summary>How far the light rolls, and in how many seconds.</summary>
    const float Reach = 18, RollSeconds = 0.4f;

    /// <summary>Enemies whose distances differ by less are passed at once.</summary>
    const float Ripple = 0.5f;

    /// <summary>What it does to an enemy that it passes, and no more than that.</summary>
    const float FlinchSeconds = 0.25f, Push = 9;

    public required CardsChoiceController Choice;
    public required AlertView Ribbon;

    public static void Add(CardsChoiceController choice)
    {
        Ui.Canvas("Evolution", BattleHud.BannerOrder, navigable: false).Widescreen()
            .Holding(AlertView.BuildEvolution().As(out AlertView ribbon));
        BattleStage.Place(new EvolutionMoment { Choice = choice, Ribbon = ribbon });
    }

    protected override void OnActivated() => Choice.OnEvolved += Celebrate;
    protected override void OnDeactivated() => Choice.OnEvolved -= Celebrate;

    void Celebrate(Card weapon)
    {
        if (LevelManager.Player is not { } robot) return;
        var light = WeaponStyle.OfCard(weapon.Id)?.Light ?? Colour.White;
        SharedEffects.Of(BattleEffects.Evolution).Emit(robot.Transform.Position + Vector3.Up * SpotParts.AboveGround, light);
        Run(Startle(robot.Transform.Position));
        CameraShake.Add(Shake);
        Ribbon.Show(Texts.Translate(weapon.MetaData.Name), sound: "sounds/evolved");
    }

    IEnumerator Startle(Vector3 centre)
    {
        float reached = 0;
        foreach (var (enemy, way) in EnemiesAround(centre).OrderBy(one => one.Way.Length()))
        {
            float farther = way.Length() - reached;
            if (farther > Ripple)
            {
                yield return Wait.Seconds(RollSeconds * farther / Reach);
                reached += farther;
            }
            if (!enemy.IsLive() || enemy.IsDead) continue;
            enemy.Flinch(FlinchSeconds);
            enemy.Get<CharacterMotor>()?.Impact(way, Push);
        }
    }

    static List<(Health Enemy, Vector3 Way)> EnemiesAround(Vector3 centre)
    {
        List<(Health, Vector3)> found = [];
        if (!ServiceLocator.TryGetManager(out EntityStorage? storage)) return found;
        var enemies = storage.GetEntitiesIterator(GameLayers.Prey);
        while (enemies.GetNext(out var place))
        {
            var way = (place.Position - centre).Flat;
            if (way.Length() < Reach && place.Get<Health>() is { } enemy) found.Add((enemy, way));
        }
        return found;
    }
}
