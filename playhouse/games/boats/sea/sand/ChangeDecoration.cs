namespace Playhouse.Games.Boats;

/// <summary>Gives a sandbank one of its decorations.</summary>
public sealed class ChangeDecoration : Component
{
    /// <summary>Switched off, each with its <see cref="IslandSpawn"/>s.</summary>
    internal SceneObject[] decoration = [];

    private const string entertainment = "Entertainment";

    public void Init()
    {
        if (decoration.Length == 0)
            return;
        var chosen = Chance.Pick(decoration);
        chosen.Active = true;
        RandomSandGenerator.instance?.islandSpawns.AddRange(SpawnsOf(chosen));
    }

    /// <summary>Only the sand is left.</summary>
    public void DisableDecoration()
    {
        foreach (var thing in decoration)
        {
            thing.Child(entertainment)?.Active = false;
            RandomSandGenerator.instance?.islandSpawns.RemoveAll(SpawnsOf(thing).Contains);
        }
    }

    private static IEnumerable<Transform> SpawnsOf(SceneObject thing) =>
        thing.GetAllBelow<IslandSpawn>(Search.All).Select(spawn => spawn.Transform);
}
