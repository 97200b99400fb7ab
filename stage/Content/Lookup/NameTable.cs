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

    /// <summary>What is found in a language: one version of each thing.</summary>
    public List<T> For(string language)
    {
        var versions = _things.Where(t => t.Key.Language != "").Select(t => t.Value).ToHashSet();
        var names = _things.Where(t => t.Key.Language != "" || !versions.Contains(t.Value)).Select(t => t.Key.Name).Distinct();
        return [.. names.Select(name => TryFind(name, language, out var thing) ? thing : null).OfType<T>()];
    }

    public IEnumerable<(string Language, T Thing)> Versions(string name) =>
        _things.Where(t => t.Key.Name == name && t.Key.Language != "").Select(t => (t.Key.Language, t.Value));
}
