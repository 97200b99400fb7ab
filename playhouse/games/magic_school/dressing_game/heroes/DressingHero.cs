namespace Playhouse.Games.Dressing;

/// <summary>Puts clothes on its hero and takes them off.</summary>
public sealed class DressingHero : Component
{
    internal HeroIdentifier _heroIdentifier = null!;
    internal ClothSlot[] _slots = [];

    public HeroName Name => _heroIdentifier.HeroName;

    public bool IsClothApplied(ClothName clothName) => false;

    public ClothSlot? GetSlotByType(ClothType type) => Array.Find(_slots, slot => slot.slotType == type);
}
