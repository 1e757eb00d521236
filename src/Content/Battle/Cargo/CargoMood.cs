using ActionKit;

namespace Content;

/// <summary>Makes the cargo seem alive: it rattles along, blinks, chatters while it is well and frets while it is not.</summary>
sealed class CargoMood : Script
{
    /// <summary>The share of its health below which it frets and smokes.</summary>
    const float Worry = 0.5f;

    /// <summary>Seconds between two blinks.</summary>
    const float BlinkPause = 3.4f;

    const float BlinkSeconds = 0.14f;

    /// <summary>Seconds between two remarks.</summary>
    const float LeastPause = 5, MostPause = 9;

    /// <summary>Seconds between two beats of its motor.</summary>
    const float MotorBeat = 0.32f;

    /// <summary>Units a second at which the motor is heard.</summary>
    const float Crawl = 0.3f;

    static readonly Colour Extinct = new(0.3f, 0.28f, 0.36f);

    public Transform Hull = null!, Eyes = null!, Core = null!, Aerial = null!;
    public SceneObject Smoke = null!;

    Health health = null!;
    Vector3 lastPlace;
    float pace, nextRemark, nextBeat;

    protected override void OnStarted()
    {
        health = InParents<Health>()!;
        (lastPlace, nextRemark) = (Transform.Position, Clock.Now + LeastPause);
    }

    protected override void OnLateFrame(float dt)
    {
        if (dt <= 0) return;
        pace = Maths.Lerp(pace, Vector3.Distance(Transform.Position, lastPlace) / dt, Maths.Damp(6, dt));
        lastPlace = Transform.Position;

        bool frets = health.Current < Worry * health.Maximum;
        Smoke.Active = frets;
        Core.Require<MeshView>().Material.Tint = health.IsDead ? Extinct : Colour.White;
        if (health.IsDead)
        {
            Slump();
            return;
        }
        Move(Clock.Now, drive: Maths.Clamp01(pace), frets);
        Speak(frets);
    }

    void Slump()
    {
        (Hull.LocalPosition, Hull.LocalEuler) = (Vector3.Down * 0.14f, new(7, 0, -6));
        Eyes.LocalScale = new(1, 0.12f, 1);
    }

    void Move(float now, float drive, bool frets)
    {
        float rattle = MathF.Sin(now * 26) * drive;
        Hull.LocalPosition = Vector3.Up * (0.03f * rattle + 0.015f * MathF.Sin(now * 3));
        Hull.LocalEuler = new(0.6f * rattle, 0, MathF.Sin(now * 9) * drive);
        Aerial.LocalEuler = new(5 * MathF.Sin(now * 7) - 12 * drive, 0, 6 * MathF.Sin(now * 5));
        Eyes.LocalScale = new(1, now % BlinkPause < BlinkSeconds ? 0.1f : frets ? 0.6f : 1, 1);
        Core.LocalScale = new(1 + 0.05f * MathF.Sin(now * 4));
        Core.LocalEuler = new(0, now * 50 % 360, 0);
    }

    void Speak(bool frets)
    {
        if (pace > Crawl && Clock.Now >= nextBeat)
        {
            nextBeat = Clock.Now + MotorBeat;
            Say("sounds/cargo-motor");
        }
        if (Clock.Now < nextRemark) return;
        nextRemark = Clock.Now + Rand.Range(LeastPause, MostPause);
        Say(frets ? "sounds/cargo-fret" : "sounds/cargo-chatter");
    }

    void Say(AssetRef<AudioClip> sound) => Audio.Play(sound, new() { Position = Transform.Position });
}
