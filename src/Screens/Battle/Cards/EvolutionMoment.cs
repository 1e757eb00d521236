using System.Collections;

namespace Screens;

/// <summary>
/// The moment of a run: back in the fight time holds its breath while light gathers in the robot; then that rolls over the field in the
/// evolved weapon's colour and hurls away whoever it meets. A golden ribbon names the weapon.
/// </summary>
sealed class EvolutionMoment : Script
{
    const float Shake = 1;

    /// <summary>Real seconds from the card to the burst; time is slow for a little longer.</summary>
    const float Hush = 0.45f;

    /// <summary>How far the light rolls.</summary>
    const float Reach = 18;

    /// <summary>From the robot to there.</summary>
    const float RollSeconds = 0.4f;

    /// <summary>Enemies whose distances differ by less are passed at once.</summary>
    const float Ripple = 0.5f;

    /// <summary>How an enemy that it passes is hurled away, unless it is too heavy. It comes to no other harm.</summary>
    const float FlinchSeconds = 0.4f, Distance = 6, Height = 2.2f, FlightSeconds = 0.45f;

    public required CardsChoiceController Choice;
    public required GameplayStatesManager States;
    public required AlertView Ribbon;
    public required Image Picture;

    /// <summary>Stands for the slow moment in its chain of popups. It shows nothing.</summary>
    readonly ExistingPopup moment = BattleSetup.Place(new ExistingPopup { ManualHide = true });

    public static void Add(CardsChoiceController choice, GameplayStatesManager states)
    {
        Ui.Canvas("Evolution", BattleHud.BannerOrder, navigable: false).Widescreen()
            .Holding(AlertView.BuildEvolution(out var picture).As(out AlertView ribbon));
        BattleSetup.Place(new EvolutionMoment { Choice = choice, States = states, Ribbon = ribbon, Picture = picture });
    }

    protected override void OnActivated() => Listen(Choice.OnEvolved, Celebrate);

    void Celebrate(Card weapon)
    {
        States.RequestShowExistedPopup(moment.Hide, moment, GameplayStatesType.PostBossFight);
        weapon.MetaData.ImageReference.SetLoadedSprite(Picture, LifeToken);
        Ribbon.Home = () => Objects.First<AbilitiesCooldownContainer>()?.PlaceOf(weapon);
        Ribbon.IsLow = FiresUpwards();
        Ribbon.Show(Texts.Translate(weapon.MetaData.Name), sound: "sounds/evolved");
        Run(Burst(WeaponStyle.OfCard(weapon.Id)?.Light ?? Colour.White));
    }

    IEnumerator Burst(Colour light)
    {
        Emit(BattleEffects.Uplift, light);
        yield return Wait.RealSeconds(Hush);
        Emit(BattleEffects.Evolution, light);
        CameraShake.Add(Shake);
        if (LevelManager.Player is not { } robot) yield break;

        var (centre, reached) = (robot.Transform.Position, 0f);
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
            if (enemy.Get<CharacterMotor>() is not { ImpactShare: > 0 } motor) continue;
            motor.Impact(way, Distance * CharacterMotor.ImpactFading);
            Run(Toss(enemy.Character!.Model!.Transform, Height * motor.ImpactShare));
        }
    }

    /// <summary>What the weapon has just laid on the ground would lie under a ribbon at the top.</summary>
    static bool FiresUpwards() => LevelManager.Player is { } robot
        && Objects.All<DamageSpot>().Exists(spot => spot.Transform.Position.Z > robot.Transform.Position.Z + 2);

    static void Emit(AssetRef<Template> effect, Colour light)
    {
        if (LevelManager.Player is { } robot)
            SharedEffects.Of(effect).Emit(robot.Transform.Position + Vector3.Up * SpotParts.AboveGround, light);
    }

    /// <summary>Goes on for one that dies on the way, or its next life would begin in the air.</summary>
    static IEnumerator Toss(Transform model, float height)
    {
        float lift = 0;
        for (float age = 0; age < FlightSeconds && model.IsLive(); age += Clock.Delta)
        {
            Lift(height * 4 * age / FlightSeconds * (1 - age / FlightSeconds));
            yield return null;
        }
        if (model.IsLive()) Lift(0);

        void Lift(float to)
        {
            model.Position += Vector3.Up * (to - lift);
            lift = to;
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
