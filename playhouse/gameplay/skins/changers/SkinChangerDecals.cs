namespace Playhouse.Gameplay;

/// <summary>Puts the part as a decal onto the topmost piece of the slot's stack.</summary>
public class SkinChangerDecals : Component, ISkinChangerBehaviour
{
    public virtual void ChangeSkin(ISlotBehaviour? slot, ISkinPartBehaviour? skinPart)
    {
        if (slot == null || skinPart == null)
            return;
        var piece = slot.GetSlot().Require<IConfigurableObjectsStack>("a stack of pieces").GetLastObject();
        piece.Require<IDecalApplierBehaviour>("something that applies decals").Apply(skinPart.GetSkinPart());
    }
}
