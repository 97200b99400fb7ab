using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the row in which a room's food lies ready.</summary>
internal static class PantryFactory
{
    private const int Places = 5;
    private const float First = -6.5f;
    private const float Distance = 2.7f;

    /// <param name="vessel">What the food goes into.</param>
    /// <param name="tastes">Everything that can lie here. It comes in any order, followed by a boot.</param>
    /// <param name="make">Makes one of them.</param>
    public static Pantry AddPantry(
        this SceneObject room, ContainerHandler vessel, IReadOnlyList<CafeId> tastes, Func<CafeId, PantryFood> make)
    {
        var order = new CookingVisualizeSequencedRandomizer { _repeatableIndex = tastes.Count };
        var pool = new RandomizerSceneObjectsPool
        {
            _spawnerData = new SceneObjectsSpawnerData { _objects = [.. tastes.Append(CafeId.Boot).Select(MakeTemplate)] },
            _randomizer = order,
        };
        var spawner = new SpawnerWithPool { _poolBehaviour = pool };
        spawner._onInstantiatedObject.Add(vessel.Get<TaskContainerProvider>()!.OnObjectSpawned);
        return room.Add("Pantry", order, pool, spawner).Add(new Pantry
        {
            _places = [.. Enumerable.Range(0, Places).Select(static i => new Vector2(First + i * Distance, CafePlaces.ShelfHeight))],
            _spawner = spawner,
        });

        Template MakeTemplate(CafeId taste) => new($"{taste}", () =>
        {
            var food = make(taste).SceneObject;
            food.Name = $"{taste}";
            food.Add(new IndexValueHolder { _valueGetter = order })._shareHoldedIndex.Add(order.ReturnValueToList);
            return food;
        });
    }
}
