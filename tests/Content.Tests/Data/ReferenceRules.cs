/*
 * Checks references across all tables and templates instead of the values of one table. TableWalk
 * and TemplateWalk supply what was found together with its place, and the tests look up each
 * address in the catalogue and each key in the texts. CheckAddresses serves tables and templates
 * alike. Placeholders decides from a member's attribute or name whether its value is the key of a
 * text.
 */
using System.Reflection;
using System.Text;
using Game;

namespace Content.Tests;

/// <summary>What holds for every table and template, also for those to come: whatever it names exists.</summary>
public sealed class ReferenceRules : Rules
{
    /// <summary>Members that end in "Key" and name no text.</summary>
    static readonly string[] NoTerms = [nameof(RobotCardsPurchaseElement.PurchaseKey)];

    /// <summary>
    /// This goes from the files to the catalogue; the address tests below go from the values that
    /// name an asset to the asset.
    /// </summary>
    public void Files_are_all_in_the_catalogue() => Breaches.AddRange(ContentFiles.Tables()
        .Where(address => !Assets.Has<object>(address))
        .Select(address => $"Data/{address}.json: expected a line that registers it, in GameTables.cs or GameEnemies.cs"));

    public void Every_address_leads_to_an_asset_of_its_kind() => CheckAddresses(TableWalk.Values());

    public void Every_template_can_be_built_and_the_sounds_and_effects_that_it_names_exist() =>
        CheckAddresses(TemplateWalk.Components().SelectMany(part => TableWalk.Within(part.Component, part.Where)));

    public void Every_label_of_a_template_has_its_text() => Breaches.AddRange(
        from part in TemplateWalk.Components()
        let term = (part.Component as TranslatedText)?.Term
        where term is not null && !Texts.Has(term)
        select $"{part.Where}: expected a text \"{term}\" in a file of Texts");

    public void Every_key_has_its_texts_and_they_take_what_the_game_fills_in()
    {
        var texts = Assets.Load<TextTable>(TextTable.Address);
        foreach (var (value, member, where) in TableWalk.Values())
        {
            // Placeholders gives null for a member that holds no key. TermAttribute comes first
            // with its own count; otherwise a name that ends in "Key" means a text with none.
            // Empty strings are passed over.
            if (value is not string { Length: > 0 } term || Placeholders(member) is not { } count) continue;
            // MinimumArgumentCount is the highest index plus one: "{0} of {1}" counts 2, and so
            // does "{1}" alone. A missing text and a wrong count lead to the same breach.
            Breaches.AddRange(Texts.Languages
                .Where(language => texts.Find(term, language) is not { } text || CompositeFormat.Parse(text).MinimumArgumentCount != count)
                .Select(language => $"{where}: expected a text \"{term}\" in {language} with {count} placeholders"));
        }
    }

    void CheckAddresses(IEnumerable<TableWalk.Found> values)
    {
        foreach (var (value, _, where) in values)
        {
            // The list pattern picks out types with one generic argument, which is needed before
            // GetGenericTypeDefinition, as that throws for a type that is not generic.
            if (value.GetType() is not { GenericTypeArguments: [var kind] } type) continue;
            if (type.GetGenericTypeDefinition() != typeof(AssetRef<>) || value.ToString() is not { Length: > 0 } address) continue;
            // An unknown address makes the comparison null, not true, and so lands in the else
            // branch. The load comes after the check of the type and shows that the asset can
            // really be made.
            if (Assets.Catalogue.Find(address)?.Type.IsAssignableTo(kind) == true) Assets.Load<object>(address);
            else Breaches.Add($"{where}: expected a {kind.Name} at \"{address}\"");
        }
    }

    /// <summary>None for a member that holds no key of a text.</summary>
    static int? Placeholders(MemberInfo? member) => member?.GetCustomAttribute<TermAttribute>()?.Placeholders
        ?? (member is not null && member.Name.EndsWith("Key", StringComparison.Ordinal) && !NoTerms.Contains(member.Name) ? 0 : null);
}
