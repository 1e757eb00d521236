namespace ActionKit;

/// <summary>Steps the feedback players that are playing, so that the many idle ones need no frame call.</summary>
sealed class FeedbackRunner : Script
{
    static FeedbackRunner? instance;

    readonly List<FeedbackPlayer> playing = [];

    public static void Join(FeedbackPlayer player)
    {
        if (player.IsListed || !App.IsRunning) return;
        if (!instance.IsLive())
        {
            instance = Objects.New("Feedbacks").Add<FeedbackRunner>();
            instance.Object.SurviveLoads();
        }
        player.IsListed = true;
        instance.playing.Add(player);
    }

    // After the animators, so that a punch lies on top of their pose.
    protected override void OnLateFrame(float dt)
    {
        for (int i = 0, count = playing.Count; i < count; i++) playing[i].Tick();
        playing.RemoveAll(static player => !(player.IsListed = player.IsPlaying));
    }
}
