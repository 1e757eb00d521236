using ActionKit;

namespace Game;

/// <summary>Plays a battle's track, and the boss's own while one lives. That holds back until he turns.</summary>
public abstract class BattleMusic : Script,
    IBusListener<BossHeralded>, IBusListener<BossArrived>, IBusListener<BossTurned>, IBusListener<GameplayStateChanged>
{
    /// <summary>Seconds without music as a boss comes: two bars of his song, which his curtain plays.</summary>
    const float Entrance = 3.64f;

    /// <summary>
    /// Seconds from a boss's death until the battle's own song comes back. It is at its calmest then and would turn his last blasts
    /// down, so the jingle of the victory begins first.
    /// </summary>
    const float Aftermath = 4;

    /// <summary>
    /// The least intensity of all, for breaks, pauses and an empty field: enough for the tune, which is softer then but never gone.
    /// </summary>
    const float Least = 0.18f;

    /// <summary>A battle begins with the tune, however few enemies there are: for so many seconds it has at least that intensity.</summary>
    const float Presentation = 12, Presented = 0.4f;

    /// <summary>The share of the upper layers that plays on while cards or another short question interrupt the fight.</summary>
    const float Room = 0.7f;

    /// <summary>The share of the boss's upper layers that is heard before he turns.</summary>
    const float HeldBack = 0.65f;

    /// <summary>
    /// A boss who comes back with no more of his health has turned before. It is a little over half, since the losses of several bodies
    /// don't add up exactly.
    /// </summary>
    const float TurnedHealth = 0.505f;

    /// <summary>It stands a little before the effects.</summary>
    const float Volume = 1.15f;

    public AssetRef<AudioClip> Track, BossTrack;

    AssetRef<AudioClip> playing;
    Voice voice;
    float quietUntil, presentedUntil;
    bool hadBoss, hasTurned, isAsking;

    protected abstract bool HasBoss { get; }

    /// <summary>How full the track is, as the fight wants it: 0 is a calm, 1 a storm.</summary>
    protected abstract float Intensity { get; }

    float BossIntensity => hasTurned ? 1 : HeldBack;

    /// <summary>The blow that clears the field ends the music too.</summary>
    public void OnBusEvent(BossHeralded e) => quietUntil = Clock.Now + Entrance;

    public void OnBusEvent(BossArrived e) =>
        hasTurned = e.Boss.Get<Health>() is { } health && health.Current <= TurnedHealth * health.Maximum;

    public void OnBusEvent(BossTurned e) => hasTurned = true;

    public void OnBusEvent(GameplayStateChanged e) => isAsking = e.NewStateType == GameplayStatesType.PopupPause;

    protected override void OnActivated()
    {
        if (ServiceLocator.TryGetManager(out GarageManager? garage)) garage.Theme.Stop();
        presentedUntil = Clock.RealNow + Presentation;
        ChangeTo(Track);
        Audio.Prepare(BossTrack);
        this.ListenToBus();
    }

    protected override void OnDeactivated() => ChangeTo(default);

    protected override void OnFrame(float dt)
    {
        if (hadBoss != HasBoss)
        {
            hadBoss = HasBoss;
            quietUntil = Clock.Now + (hadBoss ? Entrance : Aftermath);
        }
        ChangeTo(Clock.Now < quietUntil ? default : hadBoss ? BossTrack : Track);
        voice.Intensity = Heard((isAsking ? Room : Clock.Scale == 0 ? 0 : 1) * (hadBoss ? BossIntensity : Intensity));
    }

    float Heard(float wanted) => MathF.Max(wanted, Clock.RealNow < presentedUntil ? Presented : Least);

    void ChangeTo(AssetRef<AudioClip> track)
    {
        if (track == playing) return;

        voice.Stop();
        playing = track;
        voice = Audio.Play(track, new VoiceOptions { Loop = true, Volume = Volume, Intensity = Heard(hadBoss ? BossIntensity : 0) });
    }
}
