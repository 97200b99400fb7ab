namespace Playhouse.Gameplay;

/// <summary>
/// Builds spawners for things that come, go back by their <see cref="SpawnableObject"/>, and come again. What goes back is hidden
/// until then.
/// </summary>
public static class SpawnerFactory
{
    /// <summary>A spawner with a pool of its own.</summary>
    /// <param name="build">Makes another one while none waits in the pool.</param>
    /// <param name="prepare">Places each one, new or used, before it is seen.</param>
    /// <param name="comesBackAfter">Seconds after which each one that went back is spawned again; without them, the game does it.</param>
    public static SceneObjectsSpawner AddSpawner(
        this SceneObject parent, string name, Func<SceneObject> build, Action<SceneObject> prepare, float? comesBackAfter = null)
    {
        var spawner = new SceneObjectsSpawner();
        spawner._spawnerData = new SceneObjectsSpawnerData { _objects = [MakeTemplate(name, build, whenBack: ComeAgain)] };
        return parent.AddSpawner(spawner, prepare);

        void ComeAgain(SceneObject returned)
        {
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

    /// <summary>A spawner of things that are there once each. They come in any order.</summary>
    /// <param name="kinds">One for each thing, which is named after it; also the same one several times.</param>
    /// <inheritdoc cref="AddSpawner(SceneObject, string, Func{SceneObject}, Action{SceneObject}, float?)"/>
    public static SpawnerWithPool AddSpawner<T>(
        this SceneObject parent, IEnumerable<T> kinds, Func<T, SceneObject> build, Action<SceneObject> prepare)
    {
        var pool = parent.Add(new AvailableSceneObjectsPool { _randomizer = parent.Add(new MinMaxValueRandomizer()) });
        pool.SetValue(new SceneObjectsSpawnerData { _objects = [.. kinds.Select(kind => MakeTemplate($"{kind}", () => build(kind)))] });
        return parent.AddSpawner(new SpawnerWithPool { _poolBehaviour = pool }, prepare);
    }

    private static T AddSpawner<T>(this SceneObject parent, T spawner, Action<SceneObject> prepare) where T : SpawnerBehaviour
    {
        spawner._onInstantiatedObject.Add(prepare);
        spawner._onInstantiatedObject.Add(static spawned => spawned.Active = true);
        return parent.Add(spawner);
    }

    private static Template MakeTemplate(string name, Func<SceneObject> build, Action<SceneObject>? whenBack = null) => new(name, () =>
    {
        var made = build();
        made.Active = false;
        made.Get<SpawnableObject>()?._onResetedToDefault.Add(() =>
        {
            made.Active = false;
            whenBack?.Invoke(made);
        });
        return made;
    });
}
