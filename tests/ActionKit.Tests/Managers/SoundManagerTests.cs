/*
 * Checks that SoundManager sends clips to the right track and that each track keeps its volume and
 * mute setting apart. One test asks which tracks are playing, the other reads the AudioBus values
 * that the manager changes.
 */
namespace ActionKit.Tests;

public class SoundManagerTests : EngineTest
{
    readonly SoundManager sounds = Objects.New("Sounds").Add<SoundManager>();
    readonly AudioClip beep = new(new Recipe(-20, Tone.Sine(440, 0.2f)));

    [Fact]
    public void A_clip_plays_on_the_track_it_is_sent_to_and_only_a_loop_goes_on()
    {
        sounds.Play(beep, ClipOptions.Default with { Track = SoundTrack.Music, Loop = true });
        // Without options the clip goes to Effects and plays once, so its 0.2 seconds are long
        // over after Play(2).
        sounds.Play(beep);
        Assert.Equal([SoundTrack.Effects, SoundTrack.Music], Enum.GetValues<SoundTrack>().Where(sounds.IsPlaying));

        Play(2);
        Assert.Equal([SoundTrack.Music], Enum.GetValues<SoundTrack>().Where(sounds.IsPlaying));
    }

    [Fact]
    public void Volume_and_mute_of_a_track_leave_each_other_and_the_other_tracks_alone()
    {
        sounds.Mute(SoundTrack.Interface);
        // Setting the volume while muted must not unmute, and the value has to survive until
        // Unmute.
        sounds.SetVolume(SoundTrack.Interface, 0.3f);
        Assert.True(AudioBus.Interface.Muted);
        Assert.Equal((1, false), (AudioBus.Effects.Volume, AudioBus.Effects.Muted));

        sounds.Unmute(SoundTrack.Interface);
        Assert.Equal((0.3f, false), (AudioBus.Interface.Volume, AudioBus.Interface.Muted));
    }
}
