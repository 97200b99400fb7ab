using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Puts clothes on the raccoon and takes them off.</summary>
public sealed class HeroDressing : SoleComponent<HeroDressing>
{
    internal DressingClothSlot[] _slots = [];

    protected override void OnWake() => Publish();

    public bool IsClothApplied(ClothName clothName) => false;

    public DressingClothSlot? GetSlotByType(ClothType type) => Array.Find(_slots, slot => slot.slotType == type);
}
