namespace Playhouse.Games.AnimalMixing;

/// <summary>One kind of thing in its three sizes.</summary>
internal sealed record StackSize(params DragObjectSize[] _objectSize)
{
    public void SetController(SizesController controller)
    {
        foreach (var thing in _objectSize)
            thing.SetObjectController(controller);
    }
}
