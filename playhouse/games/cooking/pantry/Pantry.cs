using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The row in which food lies ready. What is used is replaced by the next, and can come again behind all others.</summary>
internal sealed class Pantry : Component
{
    internal Vector2[] _places = [];
    internal SpawnerBehaviour _spawner = null!;

    /// <summary>Seconds before the next food takes the place of one that was used.</summary>
    private const float Gap = 0.35f;

    private PantryFood?[] _ready = [];

    /// <summary>The food that lies ready, without the boot.</summary>
    public IReadOnlyList<CafeId> Tastes =>
        [.. _ready.OfType<PantryFood>().Where(static food => food._taste != CafeId.Boot).Select(static food => food._taste)];

    protected override void OnWake()
    {
        _ready = new PantryFood?[_places.Length];
        _spawner._onInstantiatedObject.Add(Lay);
        _spawner.Spawn(_places.Length);
    }

    /// <summary>The food that the hand shows: what is wished for as long as there is room for it, or any for an empty vessel.</summary>
    /// <returns>Null if what is in the vessel will do.</returns>
    public Transform? FindNext(CafeId? wished, bool isEmpty, bool isFull)
    {
        var food = Pick(wished);
        return isEmpty || (food?._taste == wished && !isFull) ? food?.Transform : null;
    }

    /// <summary>A food that lies ready: that which is wished for, or else any but the boot.</summary>
    public PantryFood? Pick(CafeId? wished)
    {
        PantryFood? any = null;
        foreach (var food in _ready)
        {
            if (food == null || food._taste == CafeId.Boot)
                continue;
            if (food._taste == wished)
                return food;
            any ??= food;
        }
        return any;
    }

    /// <summary>Lets the next food come for one that has left its place.</summary>
    public void Replace(SceneObject used)
    {
        var place = Array.IndexOf(_ready, used.Get<PantryFood>());
        if (place < 0)
            return;
        _ready[place] = null;
        Delay(() => _spawner.Spawn(1), Gap);
        used.Get<IndexValueHolder>()!.ShareCurrentIndexValue();
    }

    private void Lay(SceneObject thing)
    {
        var place = Array.IndexOf(_ready, null);
        var food = _ready[place] = thing.Get<PantryFood>()!;
        thing.SetParent(SceneObject);
        food.LieAt(_places[place]);
        thing.Get<IndexValueHolder>()!.PickUpCurrentIndex();
    }
}
