namespace Playhouse.Gameplay;

/// <summary>A figure that can be dressed.</summary>
public interface ISkinBehaviour
{
    /// <summary>Null when it has none that is known by exactly these numbers.</summary>
    ISlotBehaviour? GetSlot(IObjectIdentifier slotId);
}
