using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>Things by name. An ending such as ".en" marks one language's version of a thing.</summary>
internal sealed class NameTable<T> where T : class
{
    private const string LastResort = "en";

    private readonly Dictionary<(string Name, string Language), T> _things = [];

    public void Add(string name, T thing)
    {
        _things[(name, "")] = thing;
        if (name.Length > 3 && name[^3] == '.')
            _things[(name[..^3], name[^2..])] = thing;
    }

    public bool TryFind(string name, string language, [NotNullWhen(true)] out T? thing) =>
        _things.TryGetValue((name, language), out thing)
        || _things.TryGetValue((name, ""), out thing)
        || _things.TryGetValue((name, LastResort), out thing);

    /// <summary>All but the versions of other languages.</summary>
    public List<T> For(string language)
    {
        var others = _things.Where(t => t.Key.Language != "" && t.Key.Language != language).Select(t => t.Value).ToHashSet();
        return [.. _things.Values.Where(thing => !others.Contains(thing)).Distinct()];
    }

    public IEnumerable<(string Language, T Thing)> Versions(string name) =>
        _things.Where(t => t.Key.Name == name && t.Key.Language != "").Select(t => (t.Key.Language, t.Value));
}
