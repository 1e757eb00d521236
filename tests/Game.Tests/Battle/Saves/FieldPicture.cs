using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;
using ActionKit;

namespace Game.Tests;

/// <summary>Whoever and whatever stands on a battle's field at one moment, with every value of every component.</summary>
sealed partial class FieldPicture
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Deeper than any component keeps its values.</summary>
    const int Depth = 7;

    static readonly Dictionary<Type, FieldInfo[]> fields = [];

    /// <summary>When it was taken, on the clock.</summary>
    public float Time { get; } = Clock.Now;

    public List<Thing> Things { get; } =
    [
        .. from component in Objects.All<Component>()
           where IsOurs(component.GetType()) && !IsLeftOut(component)
           group component by component is IBattleGround ? component.Object : BodyOf(component.Object) into body
           where body.Key is not null && !LeftOut.Contains(body.Key.Name)
           select new Thing(body.Key, KindOf(body.Key), Read(body.Key, body)),
    ];

    public List<Thing> Of(string kind) => Things.FindAll(thing => thing.Kind == kind);

    public Thing? Find(SceneObject body) => Things.Find(thing => thing.Object == body);

    /// <summary>"TouchDamage.MinDamage", whoever has it, and the same for each entry of a list.</summary>
    public static string NameOf(string path) => Number().Replace(path[(path.LastIndexOf('/') + 1)..], "");

    /// <summary>The component that has the value.</summary>
    public static string OwnerOf(string path) => path.IndexOf('.', path.LastIndexOf('/') + 1) is > 0 and int end ? path[..end] : path;

    static bool IsOurs(Type type) => type.Namespace is "Game" or "ActionKit" or "Content" or "Screens";

    /// <summary>None for who directs the battle, and for what was fired or laid on the ground.</summary>
    static SceneObject? BodyOf(SceneObject part) =>
        IsBody(part) ? part : part.Parent is { } parent && part.Get<PooledObject>() is null ? BodyOf(parent) : null;

    static bool IsBody(SceneObject part) =>
        part.Get<EnemyTypeMarker>() is { } enemy ? !enemy.IsHazard() : part.Components.Any(component =>
            component is BossPart or FieldLoot or PickableItemTypeMarker or LeveledCharacter or CargoObject);

    static string KindOf(SceneObject body) => body.Get<BossType>() is null ? body.Name : $"{body.Name}, the boss";

    static bool IsLeftOut(Component component) => LeftOut.Contains(component.Object.Name)
        || Ancestry(component.GetType()).Any(type => LeftOut.Contains(type.Name));

    static Dictionary<string, object> Read(SceneObject body, IEnumerable<Component> components)
    {
        Dictionary<string, object> values = [];
        HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
        foreach (var component in components)
        {
            string name = $"{component.Object}/{component.GetType().Name}"[$"{body}/".Length..], path = name;
            for (int number = 2; !values.TryAdd(path, "there"); number++) path = $"{name}#{number}";
            AddFields(values, path, component, seen, Depth);
        }
        return values;
    }

    static void AddFields(Dictionary<string, object> values, string path, object owner, HashSet<object> seen, int depth)
    {
        foreach (var field in FieldsOf(owner.GetType())) Add(values, $"{path}.{Plain(field)}", field.GetValue(owner), seen, depth);
    }

    static void Add(Dictionary<string, object> values, string path, object? value, HashSet<object> seen, int depth)
    {
        if (value is null or ILive or Delegate or Asset or Task or IEnumerator || depth == 0) return;

        var type = value.GetType();
        if (value is string or bool or Enum) values[path] = $"{value}";
        else if (type.IsPrimitive) values[path] = Convert.ToDouble(value, CultureInfo.InvariantCulture);
        else if (type.IsDefined(typeof(SharedAttribute)) || (!type.IsValueType && !seen.Add(value))) return;
        else if (value is IEnumerable items)
        {
            int count = 0;
            foreach (object? item in items) Add(values, $"{path}[{count++}]", item, seen, depth - 1);
            values[$"{path}.Count"] = (double)count;
        }
        else if (type.IsValueType || IsOurs(type)) AddFields(values, path, value, seen, depth - 1);
    }

    static string Plain(FieldInfo field) => field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    static FieldInfo[] FieldsOf(Type type) => fields.TryGetValue(type, out var known)
        ? known
        : fields[type] = [.. Ancestry(type).SelectMany(part => part.GetFields(Declared)).Where(Counts)];

    /// <summary>Of the kit's parts, which move, aim and hit, only what a template can set: the rest is how they do so just now.</summary>
    static bool Counts(FieldInfo field)
    {
        var owner = field.DeclaringType!;
        bool isKit = owner.Namespace == "ActionKit", isEngine = !IsOurs(owner) && owner.IsAssignableTo(typeof(Component));
        return !isEngine && (!isKit || field.IsPublic || field.IsDefined(typeof(AuthoredAttribute)))
            && !LeftOut.Contains($"{owner.Name}.{Plain(field)}");
    }

    static IEnumerable<Type> Ancestry(Type? type) => type is null ? [] : Ancestry(type.BaseType).Append(type);

    [GeneratedRegex(@"\[\d+\]|#\d+")]
    private static partial Regex Number();
}

/// <param name="Values">By the path to each: numbers, and all else as text.</param>
sealed record Thing(SceneObject Object, string Kind, Dictionary<string, object> Values);
