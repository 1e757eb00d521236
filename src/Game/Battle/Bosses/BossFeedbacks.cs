using ActionKit;

namespace Game;

/// <summary>Answers the shock wave before a boss, his arrival and his death.</summary>
public class BossFeedbacks : Script, IBusListener<BossHeralded>, IBusListener<BossArrived>, IBusListener<BossFell>
{
    public FeedbackPlayer? BossHeralded, BossSpawned, BossDead;

    public void OnBusEvent(BossHeralded e) => BossHeralded?.PlayAt(e.Place);
    public void OnBusEvent(BossArrived e) => BossSpawned?.PlayAt(e.Boss.Transform.Position);
    public void OnBusEvent(BossFell e) => BossDead?.PlayAt(e.Boss.Transform.Position);

    protected override void OnActivated() => this.ListenToBus();
}
