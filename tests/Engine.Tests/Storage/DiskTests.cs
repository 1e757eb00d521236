/*
 * Runs file operations on the real file system in quick succession, to show that a flush still
 * under way blocks none of them and changes no result.
 */
namespace Engine.Tests;

public class DiskTests : EngineTest
{
    [Fact]
    public void Files_that_are_still_being_flushed_can_be_rewritten_read_renamed_and_deleted()
    {
        Restart(options => options with { FileSystem = new Disk() });
        for (int round = 0; round < 5; round++)
        {
            Files.WriteAll("a.tmp", "a longer first try");
            // Shorter than the text before, so leftovers of the longer one would show.
            Files.WriteAll("a.tmp", $"{round}");
            Files.WriteAll("b.tmp", "other");
            Files.Delete("b.tmp");
            // From the second round on, "a" exists and has to be replaced.
            Files.Move("a.tmp", "a");
            Files.Copy("a", "b.tmp");

            Assert.Equal(($"{round}", false), (Files.ReadAll("b.tmp"), Files.Exists("a.tmp")));
        }
    }
}
