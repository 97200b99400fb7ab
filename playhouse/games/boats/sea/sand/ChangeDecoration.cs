namespace Playhouse.Games.Boats;

/// <summary>Shows one of the decorations of a sandbank, chosen at random.</summary>
public sealed class ChangeDecoration : Component
{
    /// <summary>All are switched off at first, and each has its own <see cref="IslandSpawn"/>s.</summary>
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

    /// <summary>Takes away the large things and the places for islands.</summary>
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
