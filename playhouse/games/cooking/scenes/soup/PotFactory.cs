/*
 * Builds the pot and joins its parts: the container that takes vegetables, the soup that shows
 * their color, the splashes, and the spoon in its whirl. A change of the soup's color runs through
 * _colorEvent to the paint, which passes it to the surface and the particles. Apart from that, a
 * loop beats every BubbleTime and either simmers or, once peppered, makes the pot sneeze.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the pot, with the spoon in it.</summary>
internal static class PotFactory
{
    private const float SpoonSize = 0.78f;

    /// <summary>Seconds before the soup takes the color of the last vegetable, as long as its leap.</summary>
    private const float PaintDelay = 0.6f;

    /// <summary>Seconds between two bubbles.</summary>
    private const float BubbleTime = 0.6f;

    public static Pot AddTo(SceneObject room, Vector2 foot)
    {
        var thing = room.Add(Content.Figure("pot"), at: foot);
        // The felt grains of the pepper mill hit only guests and this layer; on another one they
        // would miss the pot.
        thing.Layer = Layers.Seasoned;
        thing.Add(new SortingGroup { Order = SoupSortingOrders.Pot });
        // Reaches from the foot of the pot, at height 0, up to 4, since the offset is half the
        // height.
        thing.Add(new BoxCollider { Size = (4.2f, 4), Offset = (0, 2), IsTrigger = true });
        thing.Add(new ObjectIdentifier { _identifiersData = CafeId.Pot });
        StandingShadow.AddTo(thing, width: 3.6f);
        var figure = thing.Get<Figure>()!;

        // Made before the rest because the splashes, the paint and the scene below all need these
        // same two emitters.
        var (bubbles, drops) = (SoupParticles.Bubbles(), SoupParticles.Drops());
        var surface = figure.Part("soup");
        var splashes = surface.Add(new Splashes { _rings = SoupParticles.Rings(), _drops = drops, _bubbles = bubbles });
        surface.Add("Rings", splashes._rings);
        surface.Add("Bubbles", bubbles);

        var soup = thing.Add(new SoupContainerVisualization { _paintActionDelay = PaintDelay });
        // One object for both the counter and the container, so that they can't disagree about how
        // much fits in: as many as the surface has places.
        var capacity = new CounterCheckerData { _maxValue = SoupSurface.Places };
        var pot = thing.Add(new Pot
        {
            _player = thing.Add(new ClipPlayer()),
            _surface = AddWhirl(figure.Part("food")),
            _counter = thing.Add(new CounterCheckerDataModifier { _counterCheckerData = capacity }),
            _container = thing.AddContainer(Taste.Vegetables, capacity, soup),
            _soup = soup,
            _paint = AddPaint(thing, surface.Get<SpriteRenderer>()!, splashes, soup),
            _splashes = splashes,
        });
        pot._surface.SceneObject.Add("Drops", drops);
        thing.Add("Steam", at: (0, 3.4f), SoupParticles.Steam(width: 2.2f, rate: 2.2f));
        thing.OnTap(_ => pot.Answer());
        // The whole pot leads the spoon, so a child can stir without hitting the spoon itself.
        thing.OnDrag(pot._surface._spoon.Lead);
        // Only an empty pot tells that food is missing; with food in it, a click adds nothing to
        // the answer above.
        thing.OnClick(_ =>
        {
            if (pot.IsEmpty)
                pot._missedFood.Raise();
        });
        AddPepper(thing, pot);
        return pot;
    }

    /// <summary>Colors the surface, the bubbles and the drops alike whenever the soup changes its color.</summary>
    private static ColorizersModifier AddPaint(
        SceneObject thing, SpriteRenderer surface, Splashes splashes, SoupContainerVisualization soup)
    {
        var paint = thing.Add(new ColorizersModifier
        {
            _colorizers =
            [
                thing.Add(new SmoothSpritesColorChanger { _sprite = [surface], _duration = 0.7f }),
                thing.Add(new ParticleSystemColorSetter { _particleSystem = splashes._bubbles }),
                thing.Add(new ParticleSystemColorSetter { _particleSystem = splashes._drops }),
            ],
        });
        // The paint is also handed back, so that the pot can color with it directly.
        soup._colorEvent.Add(paint.ChangeColors);
        return paint;
    }

    private static SoupSurface AddWhirl(SceneObject inside)
    {
        // What bobs is sorted by itself, between the far side of the pot and the near one.
        inside.Add(new SortingGroup());
        var thing = inside.Add(Content.Figure("spoon", SpoonSize));
        var spoon = thing.Add(new Spoon { _group = thing.Add(new SortingGroup()), _waterline = WaterlineMask.AddTo(thing) });
        var soupSurface = inside.Add(new SoupSurface
        {
            _spoon = spoon,
            _landings = inside.Add(new IngredientsPositionProvider()),
            _voice = inside.Add(new SoundSource { Clip = Content.Sound("stir"), Volume = 0.7f }),
        });
        // The spoon is needed to make the surface, so its way back to the surface is set
        // afterwards.
        spoon._surface = soupSurface;
        thing.OnDrag(spoon.Lead);
        thing.OnTap(_ => soupSurface.Stir());
        return soupSurface;
    }

    /// <summary>The soup simmers. Once pepper has fallen in, its next bubble grows until the pot sneezes.</summary>
    private static void AddPepper(SceneObject thing, Pot pot)
    {
        // Shut at first, so each beat simmers. If it opens just after a beat, the pot sneezes at
        // the next one, up to 0.6 seconds later, and simmers again at the one after.
        var isPeppered = thing.Add(new DefaultFilter { _permissionState = false });
        var bubble = thing.Add(new PermittedAction { _filter = isPeppered });
        bubble._notPermittedEvent.Add(pot._splashes.Simmer);
        // Shut before the sneeze, so that one peppering gives one sneeze and not one at every
        // beat.
        bubble._permittedEvent.Add(() => isPeppered.SetState(false));
        bubble._permittedEvent.Add(pot.Sneeze);
        var simmering = thing.Add(new LoopedAction { _action = bubble, _actionData = new ActionData { _duration = BubbleTime } });
        // Begun by the enabling of the pot, so the simmering also starts again after it was
        // disabled.
        thing.Add(new EnableEventDispatcher())._enabled.Add(simmering.BeginAction);
    }
}
