using ActionKit;

namespace Game;

/// <summary>Answers the arrival and the death of every boss.</summary>
public class BossFeedbacks : Script, IBusListener<BossArrived>, IBusListener<BossFell>
{
    public FeedbackPlayer? BossSpawned, BossDead;

    public void OnBusEvent(BossArrived e) => BossSpawned?.PlayAt(e.Boss.Transform.Position);
    public void OnBusEvent(BossFell e) => BossDead?.PlayAt(e.Boss.Transform.Position);

    protected override void OnActivated()
    {
        Listen<IBusListener<BossArrived>>(this, LevelBus.Add, LevelBus.Remove);
        Listen<IBusListener<BossFell>>(this, LevelBus.Add, LevelBus.Remove);
    }
}
