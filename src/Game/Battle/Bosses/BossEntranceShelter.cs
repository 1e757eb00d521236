using ActionKit;

namespace Game;

/// <summary>Keeps an arriving boss out of all harm and aim until the camera has returned to the robot.</summary>
public sealed class BossEntranceShelter : Script, IBusListener<BossArrived>
{
    public BossCameraFollow CameraFollow = null!;

    readonly BossGrace grace = new();

    public void OnBusEvent(BossArrived e) => grace.Protect(e.Boss);

    protected override void OnActivated()
    {
        this.ListenToBus();
        Listen(CameraFollow.OnSpawnCameraFollowed, grace.End);
    }
}
