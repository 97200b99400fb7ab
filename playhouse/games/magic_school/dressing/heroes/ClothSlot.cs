namespace Playhouse.Games.Dressing;

/// <summary>Where on a hero a cloth of one kind is put on.</summary>
public sealed class ClothSlot : Component
{
    internal ClothType slotType;
    internal Collider slotCollider = null!;
}
