/*
 * Prints the unmarked findings of `Reachability` for one folder of src or for all of it.
 */
using Reach;

// Comes before the check of the arguments, which needs the root found here to resolve the folder.
var source = new ProgramSource();
if (args is not ([] or [[not '-', ..]]) || !Directory.Exists(source.Folder(["src", .. args])))
{
    Console.Error.WriteLine("""
        Lists each type and visible member that the program does not reach, then the switches that it never turns on with the components
        that it never makes, the options that it never takes, and then what it never reads, hears or writes:

          dotnet run --project tests/Reach              in all of src
          dotnet run --project tests/Reach Game/Battle  in one folder of it
        """);
    return 2;
}

string folder = args is [var first] ? first : "";
var reach = new Reachability(source);
List<Leftover> all = [.. reach.Unreached(folder), .. reach.Untouched(folder), .. reach.Unchosen(folder), .. reach.Unheard(folder)];
foreach (var unused in all.Where(unused => !unused.IsMarked)) Console.WriteLine(unused);
// Findings leave the exit code at 0; arguments that fail the check give 2.
return 0;
