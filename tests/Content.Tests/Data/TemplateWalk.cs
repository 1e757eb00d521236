/*
 * Lists the components of each catalogued template lazily, going on from a component's values into
 * the templates it holds, with one set of visited templates for the whole walk, so that a template
 * held in several places is reported once, under the address that reached it first.
 */
namespace Content.Tests;

/// <summary>Visits the components of every template in the catalogue, and of the templates they hold: rows, shots, weapons.</summary>
static class TemplateWalk
{
    public static IEnumerable<(Component Component, string Where)> Components()
    {
        HashSet<Template> seen = [];
        return Assets.Catalogue.Entries.Where(entry => entry.Type == typeof(Template))
            .SelectMany(entry => Within(Assets.Load<Template>(entry.Address), entry.Address, seen));
    }

    static IEnumerable<(Component Component, string Where)> Within(Template template, string address, HashSet<Template> seen)
    {
        // Templates can hold each other, and without this a ring of them would be walked forever.
        if (!seen.Add(template)) yield break;
        foreach (var component in template.Peek<Transform>()!.AllInChildren<Component>(inactiveToo: true))
        {
            yield return (component, $"{address}, {component.Object.Name}, {component.GetType().Name}");
            foreach (var part in TableWalk.Within(component).OfType<Template>().SelectMany(held => Within(held, address, seen)))
                yield return part;
        }
    }
}
