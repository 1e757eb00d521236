using ActionKit;
using Game;

namespace Content;

/// <summary>For as long as its state lasts, the champion's skulls circle it, hurt the robot and hold off most damage.</summary>
sealed class WhirlSkullsAction : CharacterAction
{
    /// <summary>The share of each hit that the skulls hold off.</summary>
    const float Protection = 0.75f;

    public GuardsRoot Guards = null!;
    public TrailToggle Trails = null!;
    public List<TouchDamage> Skulls = [];

    public override void OnEnterState()
    {
        Character.Require<Armor>().UpdateArmorValue(Protection);
        Guards.Enabled = true;
        Mark(true);
        Trails.Enable();
    }

    public override void Perform() => Arm(Brain.TimeInState >= ChampionSkeleton.SpinUp);

    public override void OnExitState()
    {
        Character.Require<Armor>().UpdateArmorValue(-Protection);
        Guards.Enabled = false;
        Mark(false);
        Trails.Disable();
        Arm(false);
    }

    /// <summary>Also while they fly out, still harmless.</summary>
    void Mark(bool visible)
    {
        foreach (var skull in Skulls) skull.Require<GroundMark>().Visible = visible;
    }

    void Arm(bool hurts)
    {
        foreach (var skull in Skulls) skull.Enabled = hurts;
    }
}
