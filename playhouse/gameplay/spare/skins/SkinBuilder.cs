namespace Playhouse.Gameplay;

/// <summary>Figures that can be dressed, and things to dress them in.</summary>
public static class SkinBuilder
{
    /// <summary>Lets a figure show other pictures in some of its places, each known by its number.</summary>
    /// <param name="dressed">Answers whenever something was put on.</param>
    public static SkinChangerProxy AddSkin(this SceneObject figure, Action dressed, params IEnumerable<(int Slot, SceneObject Place)> slots)
    {
        var answer = figure.Add(new SimpleAction());
        answer._actionInvoked.Add(dressed);
        var skin = figure.Add(new Skin { _slots = [.. slots.Select(slot => MakeSlot(slot.Slot, slot.Place, answer))] });
        return figure.Add(new SkinChangerProxy { _skin = skin, _skinChanger = figure.Add(new SkinSpriteChanger()) });
    }

    /// <summary>One more look for the figure, with a picture for all of its slots or for some.</summary>
    public static SkinChangerProxy AddLook(this SkinChangerProxy skin, int look, params IEnumerable<(int Slot, Sprite Picture)> parts)
    {
        var pictures = parts.Select(part => MakePart(part.Slot, part.Picture));
        skin._skins = [.. skin._skins, new SkinData { _skinIdentifier = new Identifier(look), _skinParts = [.. pictures] }];
        return skin;
    }

    /// <summary>A touch on the thing puts the picture of a look into a slot of every figure that has it.</summary>
    public static SceneObject Dresses(this SceneObject thing, int look, int slot, string sound)
    {
        var transmitter = thing.Add(new SlotIdentifierTransmitter { _skinId = new Identifier(look), _slotId = new Identifier(slot) });
        return thing.Add(new TouchReaction
        {
            _movement = Movements.Wobble,
            _sound = Content.Sound(sound),
            _reaction = transmitter.TransmitId,
        }).SceneObject;
    }

    private static Slot MakeSlot(int id, SceneObject place, IAction answer)
    {
        var picture = place.Get<SpriteRenderer>() ?? place.Add<SpriteRenderer>();
        place.Add(new SpriteChanger { _spriteProvider = place.Add(new SpriteProvider { _sprite = picture }) });
        return new Slot { _identifier = new Identifier(id), _target = place, _skinChangedAction = answer };
    }

    private static SkinPart MakePart(int slot, Sprite picture)
    {
        var shown = new SpriteRenderer { Sprite = picture };
        var part = new SceneObject(picture.Name, shown, new SpriteProvider { _sprite = shown });
        return new SkinPart { _slotIdentifier = new Identifier(slot), _skinPart = part };
    }
}
