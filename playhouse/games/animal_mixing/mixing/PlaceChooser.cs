namespace Playhouse.Games.AnimalMixing;

/// <summary>What a child carries belongs wherever there is room for it: its place is the free one of its side that is nearest.</summary>
internal sealed class PlaceChooser : Component
{
    /// <summary>All that stand still in their places.</summary>
    internal AnimalReactions[] _animals = [];
    internal readonly SceneEvent _chosen = new();

    protected override void OnWake()
    {
        foreach (var animal in _animals)
            animal._animal.Carried.Add(() => Choose(animal));
    }

    private void Choose(AnimalReactions carried)
    {
        if (!carried._animal.IsOverItsBand)
            return;
        var nearest = carried;
        foreach (var other in _animals)
            if (IsFree(other, carried) && WayTo(other, carried) < WayTo(nearest, carried))
                nearest = other;
        if (nearest == carried)
            return;
        AnimalGroup.Exchange(carried, nearest);
        _chosen.Raise();
    }

    private static bool IsFree(AnimalReactions other, AnimalReactions carried) =>
        other._animal._side == carried._animal._side && other._animal is { IsInPlace: false, IsHeld: false };

    private static float WayTo(AnimalReactions place, AnimalReactions carried) =>
        MathF.Abs(place._seat.Position.X - carried._animal.DropPoint.X);
}
