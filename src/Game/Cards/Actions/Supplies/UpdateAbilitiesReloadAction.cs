namespace Game;

/// <summary>Shortens the intervals of all the robot's cards. Removing the card takes nothing back.</summary>
public sealed class UpdateAbilitiesReloadAction : RobotAction<UpdateAbilitiesReloadModification>
{
    public override void Perform() =>
        Robot.Require<CharacterCardsContainer>().AbilitiesReloadModifier = CurrentModification.AbilityReloadModifier;
}

/// <summary>One level of <see cref="UpdateAbilitiesReloadAction"/>.</summary>
public sealed class UpdateAbilitiesReloadModification
{
    /// <summary>The whole factor on every ability's interval, not an increment.</summary>
    public float AbilityReloadModifier;
}
