namespace Screens;

/// <summary>The moment of a run: back in the fight, light in the evolved weapon's colour rolls over the field, and a ribbon names it.</summary>
sealed class EvolutionMoment : Script
{
    const float Shake = 0.7f;

    /// <summary>How far the light rolls, and in how many seconds.</summary>
    const float Reach = 18, RollSeconds = 0.4f;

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
        Startle(robot.Transform.Position);
        CameraShake.Add(Shake);
        Ribbon.Show(Texts.Translate(weapon.MetaData.Name), sound: "sounds/evolved");
    }

    void Startle(Vector3 centre)
    {
        if (!ServiceLocator.TryGetManager(out EntityStorage? storage)) return;
        var enemies = storage.GetEntitiesIterator(GameLayers.Prey);
        while (enemies.GetNext(out var place))
        {
            var way = (place.Position - centre).Flat;
            if (way.Length() > Reach || place.Get<Health>() is not { } enemy) continue;
            this.CallAfter(RollSeconds * way.Length() / Reach, unscaled: false, () =>
            {
                if (!enemy.IsLive() || enemy.IsDead) return;
                enemy.Flinch(FlinchSeconds);
                enemy.Get<CharacterMotor>()?.Impact(way, Push);
            });
        }
    }
}
