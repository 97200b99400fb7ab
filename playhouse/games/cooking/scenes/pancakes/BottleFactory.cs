/*
 * Builds the topping bottles and the shaker, from the picture to the drops that fall out. AddTo
 * puts hand, tilt and nozzle into one Bottle, which squirts when it is out and over the pile.
 * AddDrops makes the chain behind the nozzle: a looped action emits single drops in changing
 * colors, and a drop that hits the pile passes the topping on to it. Sauce and sprinkles share
 * this chain, and differ in drawing, sound, pace and emitter.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes the bottles of sauce and the shaker.</summary>
internal static class BottleFactory
{
    /// <summary>Height in units from the bottle's foot to its middle, about which it turns.</summary>
    private const float Middle = 0.97f;

    /// <summary>
    /// Sprinkles have a drawing of their own. Another topping is found by the name of its taste, so
    /// a new one needs a drawing called "bottle-" and that name.
    /// </summary>
    public static SceneObject MakePicture(CafeId topping) =>
        Content.Figure(topping == CafeId.Sprinkles ? "shaker" : $"bottle-{Taste.Of(topping).Name}");

    /// <param name="foot">Where the bottle stands.</param>
    /// <param name="stand">The stand with the pile to squirt at.</param>
    /// <param name="side">See <see cref="Bottle._side"/>.</param>
    public static SceneObject AddTo(SceneObject room, Cafe cafe, CafeId topping, Vector2 foot, PlateStand stand, float side)
    {
        var thing = new SceneObject($"{topping}", new ObjectIdentifier { _identifiersData = topping });
        thing.Add(new SortingGroup { Order = PancakeSortingOrders.Bottles });
        // The picture hangs lower by Middle, which puts the origin of the whole thing at the
        // bottle's middle, where the tilt turns it. The last line of the method adds the same
        // height again: for a foot at y = 1 the origin is at 1.97, and the drawing stands at 1.
        var picture = thing.Add(MakePicture(topping), at: (0, -Middle));
        StandingShadow.AddTo(thing, width: 1.3f, foot: (0, -Middle));
        var figure = picture.Get<Figure>()!;

        var bottle = thing.Add(new Bottle
        {
            _stand = stand,
            _hand = thing.Draggable(),
            _tilt = thing.Add(new RotatorToTarget { _targetData = stand._aim, _selfTransform = thing.Transform }),
            _nozzle = thing.Add(new Nozzle
            {
                _bottle = figure,
                _drops = AddDrops(figure.Part("nozzle"), topping),
                _spills = thing.AddSpills(room, topping, stand._around),
                _sound = thing.Add(new SoundSource { Clip = Content.Sound(topping == CafeId.Sprinkles ? "sprinkles" : "squirt") }),
            }),
            _amusement = thing.AmusesGuests(),
            _side = side,
        });
        GazeTarget.AddTo(bottle._hand);
        thing.OnTap(_ =>
        {
            cafe.Name(topping);
            // Ends a punch that is still running, so that the next one starts from the true scale
            // and quick taps don't leave the picture distorted. The punch works on the picture,
            // apart from the tilt and the hop, which move the whole thing.
            Tweens.Finish(picture.Transform);
            picture.Transform.PunchScale((0.1f, -0.1f), 0.4f, swings: 5);
        });
        // Hop does nothing while the bottle is carried or already hopping, so repeated clicks need
        // no check here.
        thing.OnClick(_ => bottle.Hop());
        return room.Add(thing, at: foot + new Vector2(0, Middle));
    }

    /// <summary>Adds the drops. Each has a color of its own, and lets the topping grow where it hits.</summary>
    private static LoopedAction AddDrops(SceneObject nozzle, CafeId topping)
    {
        var drops = nozzle.Add(topping == CafeId.Sprinkles ? MakeSprinkles() : MakeSauce());
        var color = nozzle.Add(new ColorChanger
        {
            _colorizer = nozzle.Add(new ParticleSystemColorSetter { _particleSystem = drops }),
            _colorData = new NonRepeatableColorData { _colors = Toppings.ColorsOf(topping) },
        });
        var drop = nozzle.Add(new SimpleAction());
        // The color changes before the drop is emitted, so that this drop already has it.
        drop._actionInvoked.Add(color.ChangeColor);
        drop._actionInvoked.Add(() => drops.Emit(1));

        var topper = nozzle.Add(new SlotIdentifierTransmitter { _skinId = new Identifier((int)topping), _slotId = Toppings.Slot });
        // Drops come faster than the topping should grow. In 0.18 seconds about nine sprinkles or
        // three drops of sauce fall, and hits within the delay pass nothing on.
        var pace = nozzle.Add(new ByTimeRestriction { _delay = 0.18f });
        nozzle.Add(new ParticleCollisionDetector())._collided.Add(pile =>
        {
            if (pace.IsPermitted())
                topper.TransmitIdWithSkin(pile);
        });
        var secondsPerDrop = topping == CafeId.Sprinkles ? 0.02f : 0.06f;
        return nozzle.Add(new LoopedAction { _action = drop, _actionData = new ActionData { _duration = secondsPerDrop } });
    }

    /// <summary>
    /// Emits nothing by itself, as the drop action calls for each one. The mask has the single bit
    /// of the pancake layer, so hits on other layers don't count. The narrow cone keeps the sauce
    /// in a jet.
    /// </summary>
    private static ParticleEmitter MakeSauce() => new()
    {
        Sprites = [Content.Art("drop")],
        PlayOnEnable = false,
        Order = PancakeSortingOrders.Drops,
        HitLayers = 1 << Layers.Pancakes,
        Shape = new ConeShape { Opening = 6 },
        Speed = 3.5f,
        Force = (0, -9),
        Life = 0.7f,
        Size = (0.8f, 1),
    };

    /// <summary>
    /// A wide cone, a broad mouth and ranges for speed, turn and spin scatter the sprinkles, where
    /// sauce runs in a line. The mask is the same as for sauce.
    /// </summary>
    private static ParticleEmitter MakeSprinkles() => new()
    {
        Sprites = [Content.Art("sprinkle")],
        PlayOnEnable = false,
        Order = PancakeSortingOrders.Drops,
        HitLayers = 1 << Layers.Pancakes,
        Shape = new ConeShape { Opening = 40, Width = 0.3f },
        Speed = (2, 3),
        Force = (0, -9),
        Life = 0.8f,
        Turn = (0, 360),
        Spin = (-300, 300),
    };
}
