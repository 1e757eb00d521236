/*
 * Adds display names to missions, robots and the app. Mission texts are translated at each read; a
 * robot's name is its enum name, untranslated.
 */
namespace Game;

public static class ShownNames
{
    extension(MissionData mission)
    {
        public string Name => Texts.Translate(mission.NameKey);

        /// <summary>With a placeholder for the target.</summary>
        public string Description => Texts.Translate(mission.DescriptionKey);
    }

    extension(RobotStats robot)
    {
        public string Name => robot.RobotType.ToString();
    }

    extension(LocalizationItemManager texts)
    {
        public string AppName => Texts.AppName;
    }
}
