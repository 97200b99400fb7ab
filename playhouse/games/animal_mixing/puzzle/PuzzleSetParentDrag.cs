namespace Playhouse.Games.AnimalMixing;

/// <summary>Lets parts that hang elsewhere in the figure travel with this piece for as long as it is loose.</summary>
internal sealed class PuzzleSetParentDrag : Component
{
    internal Transform[] objectToSet = [];

    private Vector2 _dragSetPosition;
    private (Transform Part, Transform? Parent, Vector3 Position)[] _homes = [];

    public void SetInitialPosition()
    {
        _dragSetPosition = Transform.LocalPosition;
        _homes = [.. objectToSet.Select(part => (part, part.Parent, part.LocalPosition))];
    }

    public void SetToPrepareDrag()
    {
        Transform.LocalPosition = _dragSetPosition;
        foreach (var part in objectToSet)
            part.SetParent(Transform);
    }

    public void SetPasteToTargetParent()
    {
        foreach (var (part, parent, position) in _homes)
        {
            part.SetParent(parent);
            part.LocalPosition = position;
        }
    }
}
