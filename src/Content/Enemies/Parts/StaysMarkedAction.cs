using ActionKit;

namespace Content;

/// <summary>Keeps on the ground, paler, what a <see cref="TelegraphAction"/> has announced there, for as long as its state lasts.</summary>
sealed class StaysMarkedAction : BrainAction
{
    public GroundMark Mark = null!;

    public override void OnEnterState() => (Mark.Visible, Mark.Material.Fill) = (true, 0);
    public override void OnExitState() => Mark.Live()?.Visible = false;
}
