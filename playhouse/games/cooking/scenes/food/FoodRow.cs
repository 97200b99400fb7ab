using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Food that lies ready in a row. When one was taken, the next comes into its place.</summary>
internal sealed class FoodRow : Component
{
    internal Vector2[] _places = [];
    internal SpawnerBehaviour _spawner = null!;

    /// <summary>Counts what is in the vessel.</summary>
    internal CounterCheckerDataModifier _count = null!;
    internal ContainerHandler _container = null!;

    /// <summary>It is on its way into the vessel.</summary>
    internal readonly SceneEvent<Food> _jumped = new();

    /// <summary>It is in the vessel now, and stays.</summary>
    internal readonly SceneEvent<Food> _taken = new();

    /// <summary>It is in the vessel, and is to come out again: a boot, or one for which there is no room.</summary>
    internal readonly SceneEvent<Food> _refused = new();

    private Food?[] _ready = [];

    /// <summary>What lies ready, to be wished for.</summary>
    public IReadOnlyList<CafeId> Tastes =>
        [.. _ready.OfType<Food>().Where(static food => food.IsReady && food._taste != CafeId.Boot).Select(static food => food._taste)];

    /// <summary>One that lies ready, for the hand to show.</summary>
    public SceneObject? Next =>
        Array.Find(_ready, static food => food is { IsReady: true, _taste: not CafeId.Boot }).Alive()?.SceneObject;

    protected override void OnStart()
    {
        _ready = new Food?[_places.Length];
        _spawner.Spawn(_places.Length);
    }

    public void Place(SceneObject spawned)
    {
        var food = spawned.Get<Food>()!;
        var place = Array.IndexOf(_ready, null);
        _ready[place] = food;
        food.LieAt(SceneObject, _places[place]);
    }

    /// <summary>The vessel keeps it.</summary>
    public void Take(Food food)
    {
        _count.AddNumber(1);
        _taken.Raise(food);
        Replace(food);
    }

    public void Refuse(Food food)
    {
        _refused.Raise(food);
        if (food._taste != CafeId.Boot)
        {
            food.HopBack();
            return;
        }
        food.FlyAway(Transform.Position.X);
        Replace(food);
    }

    /// <summary>The vessel is empty, or has room again.</summary>
    public void Clear()
    {
        _count.ResetCounter();
        _container.ResetContainer();
    }

    private void Replace(Food food)
    {
        food.Get<IndexValueHolder>()!.ShareCurrentIndexValue();
        _ready[Array.IndexOf(_ready, food)] = null;
        _spawner.Spawn(1);
    }
}
