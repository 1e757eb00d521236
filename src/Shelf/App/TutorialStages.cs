namespace Game;

/// <summary>Asks about the stages of the first session.</summary>
public static class TutorialStages
{
    extension(TutorialConfig config)
    {
        public bool IsLastStage(string name) => config.Stages is [.., var last] && last.Name == name;
    }
}
