namespace Playhouse.Games.AnimalMixing;

/// <summary>Gives a drop zone a name other than its object's.</summary>
internal sealed class PositionProperty : Component
{
    internal string tag = "";

    public Transform positionPoint => Transform;

    public bool isTaken { get; set; }
}
