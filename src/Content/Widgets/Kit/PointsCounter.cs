namespace Content;

/// <summary>The points of a <see cref="MilestoneTrack"/>: stars fly to them, and they count up as the stars arrive.</summary>
public sealed class PointsCounter : Component
{
    const int StarCount = 10;
    const float JumpSize = 0.25f, JumpSeconds = 0.2f;

    public Label Text = null!;
    public UiParticles Stars = null!;
    public AssetRef<AudioClip> ArrivalSound;

    ParticleImageProgress? counting;
    Tween? jump;

    /// <summary>A count that is under way goes on.</summary>
    public void Show(int points) => Text.Text = $"{counting?.Shown ?? points}";

    /// <summary>Holds the number at <paramref name="from"/> until the stars fly. An earlier count ends at once.</summary>
    public void Expect(int from, int gain)
    {
        Stars.Stop();
        counting = new() { ParticleCount = StarCount, FromValue = from, AddValue = gain };
        Show(from);
    }

    /// <param name="origin">In the world.</param>
    public void Fly(Vector2 origin)
    {
        if (IsDestroyed || counting is null || Stars.IsPlaying) return;
        Stars.Transform.Position = new(origin, 0);
        Stars.BurstCount = StarCount;
        Stars.Play();
    }

    /// <summary>For a counter that is about to show other points.</summary>
    public void Cancel()
    {
        Stars.Clear();
        counting = null;
    }

    protected override void OnCreated()
    {
        Stars.OneArrived.AddFixed(HandleAnyParticle);
        Stars.AllArrived.AddFixed(() => counting = null);
    }

    void HandleAnyParticle()
    {
        if (counting is null) return;
        counting.CurrentParticle++;
        Text.Text = $"{counting.Shown}";
        jump?.Complete();
        jump = Stars.Target?.PunchScale(JumpSize, JumpSeconds).Unscaled();
        Audio.Play(ArrivalSound);
    }
}

/// <summary>Shares a gain out among the particles that carry it.</summary>
public sealed class ParticleImageProgress
{
    /// <summary>The next one to arrive, from 1.</summary>
    public int CurrentParticle = 1;

    public int ParticleCount;
    public long FromValue, AddValue;

    public long Shown => FromValue + (ParticleCount == 0 ? 0 : (CurrentParticle - 1) * AddValue / ParticleCount);
}
