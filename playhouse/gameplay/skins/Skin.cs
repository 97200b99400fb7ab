namespace Playhouse.Gameplay;

/// <summary>Makes a figure one that can be dressed, slot by slot.</summary>
public sealed class Skin : Component, ISkinBehaviour
{
    internal ISlotBehaviour[] _slots = [];

    /// <inheritdoc/>
    public ISlotBehaviour? GetSlot(IObjectIdentifier slotId) =>
        Array.Find(_slots, slot => slot.GetIdentifier().Matches(slotId) && !slot.GetSlot().IsGone);
}
