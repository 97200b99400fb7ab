/*
 * Takes a renderer from the part's object and passes it to the setter on the slot's object, which
 * copies the sprite.
 */
namespace Playhouse.Gameplay;

/// <summary>Lets the slot show the part's picture.</summary>
public sealed class SkinSpriteChanger : Component, ISkinChangerBehaviour
{
    public void ChangeSkin(ISlotBehaviour? slot, ISkinPartBehaviour? skinPart)
    {
        // Without a slot or a part the old picture stays.
        if (slot == null || skinPart == null)
            return;
        var picture = skinPart.GetSkinPart().Require<IProvider<SpriteRenderer>>($"a {nameof(SpriteProvider)}");
        slot.GetSlot().Require<IValueSetter<SpriteRenderer>>($"a {nameof(SpriteChanger)}").SetValue(picture.Get());
    }
}
