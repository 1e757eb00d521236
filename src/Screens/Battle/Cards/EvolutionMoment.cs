namespace Screens;

/// <summary>The moment of a run: back in the fight, light in the evolved weapon's colour rolls over the field, and a ribbon names it.</summary>
sealed class EvolutionMoment : Script
{
    const float Shake = 0.7f;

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
        CameraShake.Add(Shake);
        Ribbon.Show(Texts.Translate(weapon.MetaData.Name), sound: "sounds/evolved");
    }
}
