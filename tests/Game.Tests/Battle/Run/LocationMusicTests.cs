/*
 * Checks the music of a land through a fake audio device that is handed to the game when it
 * restarts, before the battle is entered. Ears keeps the state that the game's calls leave behind,
 * and the test reads it after letting some time play.
 */
namespace Game.Tests;

public class LocationMusicTests() : BattleTest(enter: false)
{
    [Fact]
    public void A_land_plays_its_own_track_which_grows_for_the_boss_and_ends_with_the_battle()
    {
        var ears = new Ears();
        RestartGame(change: options => options with { Audio = ears });
        EnterBattle("desert");
        Play(3);
        Assert.Same(Assets.Load<AudioClip>("music/desert"), ears.Track);
        Assert.InRange(ears.Intensity, 0.1f, 0.5f);

        Spawns.HasBoss = true;
        Play(3);
        Assert.Equal(1, ears.Intensity);

        // Kept now, because a looping track started in the lobby would overwrite Id.
        long battleTrack = ears.Id;
        ReturnToLobby();
        Play(1);
        Assert.Contains(battleTrack, ears.Stopped);
    }

    /// <summary>Follows the piece of music that was started last.</summary>
    sealed class Ears : IAudioDevice
    {
        public long Id;
        public AudioClip? Track;
        public float Intensity;
        public List<long> Stopped = [];

        public void Start(long id, AudioClip clip, float pitch, bool loop, VoiceLevel level)
        {
            // Sound effects and clips that play once are passed over, so they cannot replace the
            // track.
            if (loop && clip.Bus == AudioBus.Music) (Id, Track) = (id, clip);
        }

        public void Change(long id, VoiceLevel level)
        {
            if (id == Id) Intensity = level.Intensity;
        }

        public void Stop(long id) => Stopped.Add(id);
        public void Prepare(AudioClip clip) { }
        public void Hold(bool held) { }
    }
}
