using System.Xml.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Reach;

/// <summary>The program and the projects that it is built from, compiled so that each name can be followed to what it means.</summary>
public sealed class ProgramSource
{
    /// <summary>Where everything begins.</summary>
    public const string Program = "Corvalt";

    readonly Dictionary<string, CSharpCompilation> projects = [];
    readonly List<PortableExecutableReference> libraries;

    public ProgramSource()
    {
        var place = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(place.FullName, "Corvalt.slnx")))
            place = place.Parent ?? throw new DirectoryNotFoundException("Expected to be built inside the repository.");
        Root = place.FullName;

        // Those that the build names hold only what others may use, which leaves far less to search than those that run.
        string[] ours = [.. Directory.GetDirectories(Folder("src")).Select(folder => Path.GetFileName(folder)!)];
        libraries =
        [
            .. File.ReadLines(Built("Reach", "libraries.txt")).Where(file => !ours.Contains(Path.GetFileNameWithoutExtension(file)))
                .Select(file => MetadataReference.CreateFromFile(file)),
        ];
        Compile(Program);
    }

    public string Root { get; }
    public IReadOnlyDictionary<string, CSharpCompilation> Projects => projects;

    public string Folder(params string[] path) => Path.Combine([Root, .. path]);

    /// <summary>Such as "Game/Core/Lists.cs:8".</summary>
    public string PlaceOf(ISymbol symbol)
    {
        var span = symbol.Locations[0].GetLineSpan();
        return $"{Path.GetRelativePath(Folder("src"), span.Path).Replace('\\', '/')}:{span.StartLinePosition.Line + 1}";
    }

    void Compile(string name)
    {
        if (projects.ContainsKey(name)) return;
        foreach (string need in NeedsOf(name)) Compile(need);

        // What may be null is for the build to judge, and takes long.
        var options = new CSharpParseOptions(LanguageVersion.Preview).WithFeatures([new("run-nullable-analysis", "never")]);
        var files = Directory.GetFiles(Folder("src", name), "*.cs", SearchOption.AllDirectories)
            .Append(Built(name, "*.GlobalUsings.g.cs")).Append(Built(name, "*.AssemblyInfo.cs"));
        projects[name] = CSharpCompilation.Create(
            name,
            files.AsParallel().AsOrdered().Select(file => CSharpSyntaxTree.ParseText(File.ReadAllText(file), options, file)),
            [.. libraries, .. AllNeedsOf(name).Distinct().Select(need => projects[need].ToMetadataReference())],
            new(OutputKind.DynamicallyLinkedLibrary, allowUnsafe: true, nullableContextOptions: NullableContextOptions.Enable));
    }

    /// <summary>A file that the build has written for a project.</summary>
    string Built(string name, string pattern) =>
        Directory.GetFiles(Folder("artifacts", "obj", name), pattern, SearchOption.AllDirectories)[0];

    IEnumerable<string> NeedsOf(string name) => XDocument.Load(Folder("src", name, $"{name}.csproj"))
        .Descendants("ProjectReference").Select(need => Path.GetFileNameWithoutExtension(need.Attribute("Include")!.Value));

    IEnumerable<string> AllNeedsOf(string name) => NeedsOf(name).SelectMany(need => AllNeedsOf(need).Prepend(need));
}
