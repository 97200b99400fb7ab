using System.IO.Enumeration;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Director;

/// <summary>The scenes and templates of all games, by the keys that scripts, filters and tests call them.</summary>
internal static class EntryPoints
{
    public static IEnumerable<EntryPoint> All => App.Games.SelectMany(game => game.EntryPoints);

    /// <summary>The key of what is played now.</summary>
    public static string Current =>
        All.FirstOrDefault(o => o.Scene == Scenes.Active.Entry.Key && o.Template == GlobalSceneManager.Instance.LoadableAsset?.Key)?.Key
        ?? Scenes.Active.Entry.Key;

    /// <summary>A key that no game has is taken for that of a plain scene.</summary>
    public static EntryPoint Find(string key, IReadOnlyList<GameModule>? games = null) =>
        (games ?? App.Games).SelectMany(game => game.EntryPoints).FirstOrDefault(entry => entry.Key == key) ?? new EntryPoint(key);

    /// <summary>The keys that are named: outright, by a pattern such as "*Trial", or by their game's island. No name means all.</summary>
    /// <exception cref="ArgumentException">A name stands for none of them.</exception>
    public static string[] Filter(string[] keys, string[] names)
    {
        if (Array.Find(names, name => !keys.Any(key => Matches(name, key))) is { } unknown)
            throw new ArgumentException($"There is no scene or island \"{unknown}\", only: {string.Join(", ", keys)}");
        return names is [] ? keys : Array.FindAll(keys, key => names.Any(name => Matches(name, key)));
    }

    private static bool Matches(string name, string key) =>
        FileSystemName.MatchesSimpleExpression(name, key)
        || App.Games.Any(game => game.Islands.Any(island => $"{island.Type}" == name) && game.EntryPoints.Any(entry => entry.Key == key));
}
