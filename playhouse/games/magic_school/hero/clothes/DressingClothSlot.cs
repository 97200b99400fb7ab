namespace Playhouse.Games.MagicSchool;

/// <summary>Where on the raccoon a cloth of one kind is put on.</summary>
public sealed class DressingClothSlot : Component
{
    internal ClothType slotType;
    internal Collider slotCollider = null!;
}
