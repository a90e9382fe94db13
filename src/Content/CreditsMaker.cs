/*
 * Gathers the credits for the packages that package.json depends on into credits.txt. For each
 * package, Make joins the authored note from credits.json, if there is one, with the licence files
 * at the top of the package's folder. A package with neither throws, and as the text is written
 * only at the end, no credits come out then.
 */
using System.Text;

namespace Content;

/// <summary>Whose work is in the built resources, and under which licences.</summary>
public sealed class CreditsMaker : Maker
{
    const string Notes = "credits.json", Packages = "package.json";

    sealed record PackageList(SortedDictionary<string, string> Dependencies);

    sealed record Package(string License);

    public override IEnumerable<string> Inputs => [Notes, Packages];

    public override void Make(Workspace workspace)
    {
        var notes = JsonFile.Read<Dictionary<string, string>>(workspace.Authored(Notes));
        var credits = new StringBuilder("The pictures, fonts and words of this game build on the work of others.\n");
        // The sorted dictionary puts the packages in order of name, whatever their order in the
        // file.
        foreach (var name in JsonFile.Read<PackageList>(workspace.Authored(Packages)).Dependencies.Keys)
        {
            var licences = Directory.EnumerateFiles(workspace.Package(name)).Where(IsLicence).Order(StringComparer.Ordinal).ToList();
            var note = notes.GetValueOrDefault(name);
            if (licences.Count == 0 && note is null)
                throw new ContentException($"{name} comes without a licence text: {Notes} must say whose work it is");

            credits.Append($"\n\n{name} ({JsonFile.Read<Package>(workspace.Package(name, "package.json")).License})\n");
            // The note comes before the licences, and OfType drops it when it is null.
            foreach (var text in licences.Select(File.ReadAllText).Prepend(note).OfType<string>())
                credits.Append('\n').Append(text.Trim().ReplaceLineEndings("\n")).Append('\n');
        }
        workspace.Write("credits.txt", credits.ToString());
    }

    /// <summary>
    /// Matches the start of the name in any case, so LICENSE, LICENCE.md, COPYING and NOTICE.txt
    /// all count.
    /// </summary>
    static bool IsLicence(string file) =>
        Path.GetFileName(file) is var name && (name.StartsWith("licen", StringComparison.OrdinalIgnoreCase)
            || name.StartsWith("copy", StringComparison.OrdinalIgnoreCase) || name.StartsWith("notice", StringComparison.OrdinalIgnoreCase));
}
