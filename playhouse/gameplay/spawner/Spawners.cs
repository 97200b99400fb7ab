namespace Playhouse.Gameplay;

/// <summary>Builds spawners for things that come, go back by their <see cref="SpawnableObject"/>, and come again.</summary>
public static class Spawners
{
    /// <summary>A spawner with a pool of its own. What goes back is hidden until it is spawned again.</summary>
    /// <param name="build">Makes another one while none waits in the pool.</param>
    /// <param name="prepare">Places each one, new or used, before it is seen.</param>
    /// <param name="comesBackAfter">Seconds after which each one that went back is spawned again; without them, the game does it.</param>
    public static SceneObjectsSpawner AddSpawner(
        this SceneObject parent, string name, Func<SceneObject> build, Action<SceneObject> prepare, float? comesBackAfter = null)
    {
        var spawner = new SceneObjectsSpawner();
        spawner._spawnerData = new SceneObjectsSpawnerData { _objects = [new Template(name, Build)] };
        spawner._onInstantiatedObject.Add(prepare);
        spawner._onInstantiatedObject.Add(static spawned => spawned.Active = true);
        return parent.Add(spawner);

        SceneObject Build()
        {
            var made = build();
            made.Active = false;
            made.Get<SpawnableObject>()?._onResetedToDefault.Add(() => Rest(made));
            return made;
        }

        void Rest(SceneObject returned)
        {
            returned.Active = false;
            if (comesBackAfter is { } seconds)
                spawner.Delay(() => ComeBack(returned), seconds);
        }

        void ComeBack(SceneObject returned)
        {
            // One that went back twice is out already: another would be too many.
            if (!returned.Active)
                spawner.Spawn(1);
        }
    }
}
