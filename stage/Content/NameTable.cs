using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>Things by name. An ending such as ".en" marks one language's version of a thing.</summary>
internal sealed class NameTable<T> where T : class
{
    private readonly Dictionary<(string Name, string Language), T> _things = [];

    public void Add(string name, T thing)
    {
        _things[(name, "")] = thing;
        if (name.Length > 3 && name[^3] == '.')
            _things[(name[..^3], name[^2..])] = thing;
    }

    public bool TryFind(string name, string language, [NotNullWhen(true)] out T? thing) =>
        _things.TryGetValue((name, language), out thing) || _things.TryGetValue((name, ""), out thing);
}
