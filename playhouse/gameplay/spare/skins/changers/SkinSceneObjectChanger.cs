namespace Playhouse.Gameplay;

/// <summary>Hands the part's object to whatever on the slot takes objects.</summary>
public sealed class SkinSceneObjectChanger : Component, ISkinChangerBehaviour
{
    public void ChangeSkin(ISlotBehaviour? slot, ISkinPartBehaviour? skinPart)
    {
        if (slot != null && skinPart != null)
            slot.GetSlot().Require<IValueSetter<SceneObject>>("something that takes objects").SetValue(skinPart.GetSkinPart());
    }
}
