using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The row in which food lies ready. What is used is replaced by the next, and can come again behind all others.</summary>
internal sealed class Pantry : Component
{
    internal Vector2[] _places = [];
    internal SpawnerBehaviour _spawner = null!;

    /// <summary>Seconds before the next food takes the place of one that was used.</summary>
    private const float Gap = 0.35f;

    private Food?[] _ready = [];

    /// <summary>The food that lies ready, without the boot.</summary>
    public IReadOnlyList<CafeId> Tastes =>
        [.. _ready.OfType<Food>().Where(static food => food._taste != CafeId.Boot).Select(static food => food._taste)];

    protected override void OnWake()
    {
        _ready = new Food?[_places.Length];
        _spawner._onInstantiatedObject.Add(Lay);
        _spawner.Spawn(_places.Length);
    }

    /// <summary>Any food but the boot, for the hand to show; that which a guest wishes for, if it lies ready.</summary>
    public SceneObject Pick(CafeId? wished = null)
    {
        var taste = wished is { } asked && Tastes.Contains(asked) ? asked : Chance.Pick(Tastes);
        return Array.Find(_ready, food => food?._taste == taste)!.SceneObject;
    }

    /// <summary>Lets the next food come for one that has left its place.</summary>
    public void Replace(SceneObject used)
    {
        var place = Array.IndexOf(_ready, used.Get<Food>());
        if (place < 0)
            return;
        _ready[place] = null;
        Delay(() => _spawner.Spawn(1), Gap);
        used.Get<IndexValueHolder>()!.ShareCurrentIndexValue();
    }

    private void Lay(SceneObject thing)
    {
        var place = Array.IndexOf(_ready, null);
        var food = _ready[place] = thing.Get<Food>()!;
        thing.SetParent(SceneObject);
        food.LieAt(_places[place]);
        thing.Get<IndexValueHolder>()!.PickUpCurrentIndex();
    }
}
