namespace Playhouse.Games.Cars;

/// <summary>Takes some objects along at the distances at which they stand, without turning them.</summary>
public sealed class FixPositions : Component
{
    /// <summary>Distances are counted in the parents' units, not in those of the world.</summary>
    internal bool isLocal;
    internal Transform[] _fixedObjects = [];
    internal bool canUpdate = true;

    private Vector3[] _startOffsets = [];

    protected override void OnWake() => Measure();

    // Not in the physics steps: a wheel is drawn between two of them.
    protected override void OnLateFrame() => Follow();

    /// <summary>The distances at which they stand now count.</summary>
    public void SetNewOffset()
    {
        Measure();
        canUpdate = true;
    }

    /// <summary>Brings them to where they belong now.</summary>
    internal void Follow()
    {
        if (!canUpdate)
            return;
        var place = PlaceOf(Transform);
        for (var i = 0; i < _fixedObjects.Length; i++)
            if (isLocal)
                _fixedObjects[i].LocalPosition = place + _startOffsets[i];
            else
                _fixedObjects[i].Position = place + _startOffsets[i];
    }

    private void Measure()
    {
        var place = PlaceOf(Transform);
        _startOffsets = Array.ConvertAll(_fixedObjects, thing => PlaceOf(thing) - place);
    }

    private Vector3 PlaceOf(Transform thing) => isLocal ? thing.LocalPosition : thing.Position;
}
