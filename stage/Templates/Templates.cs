namespace Stage;

/// <summary>All recipes of the app by their keys.</summary>
public static class Templates
{
    private static readonly PerRun<Dictionary<string, Template>> _all = new(() => []);

    public static Template Register(string key, Func<SceneObject> build, params IReadOnlyList<string> artFolders)
    {
        var template = new Template(key, build) { ArtFolders = artFolders };
        if (!_all.Value.TryAdd(key, template))
            throw new ArgumentException($"Two templates have the key \"{key}\"");
        return template;
    }

    public static Template? Find(string key) => _all.Value.GetValueOrDefault(key);

    /// <summary>All whose keys begin with this folder, in the order of their registration.</summary>
    public static Template[] In(string folder) =>
        [.. _all.Value.Values.Where(template => template.Key.StartsWith(folder + "/", StringComparison.Ordinal))];

    /// <summary>
    /// Asks for an object that arrives in the routine phase of a frame, once its template's folders are there. When
    /// <paramref name="asker"/> is gone or switched off by then, nothing is made.
    /// </summary>
    public static TemplateInstance Request(string key, SceneObject? parent = null, Component? asker = null) =>
        new(key, Find(key), template => template.Make(parent), parent, asker);

    /// <inheritdoc cref="Request(string, SceneObject?, Component?)"/>
    public static TemplateInstance Request(Template template, SceneObject? parent = null, Component? asker = null) =>
        new(template.Key, template, t => t.Make(parent), parent, asker);
}
