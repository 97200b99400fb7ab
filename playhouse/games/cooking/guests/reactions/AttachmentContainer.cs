namespace Playhouse.Games.Cooking;

/// <summary>Knows where a guest holds what it is given.</summary>
public sealed class AttachmentContainer : Component
{
    internal Transform _itemPlace = null!;

    public Transform GetItemPlace() => _itemPlace;
}
