/*
 * Assembles a juice glass from a drawing and hands back its Glass component. AddTo lays a juice
 * level into the drawing's inside, and gives the fill a spawner that calls MakeLayer for a new
 * band and then hangs that band into the juice. The same inside sprite shapes the bands and the
 * stream. When the glass is served, the guest's collider goes to the glass's own fill and to the
 * jug passed in, which the glass does not own.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes glasses, which a juice fills in bands.</summary>
internal static class GlassFactory
{
    /// <summary>The layers of any juice lie over each other below this.</summary>
    private const int UppermostLayer = 9;

    /// <summary>Scale of a served glass, small enough for the straw to be seen above it.</summary>
    private const float ServedSize = 0.62f;

    /// <summary>
    /// Measured from the glass's foot. It becomes a child's transform, which JuiceRoom's FindNext
    /// hands out as the place to point at once the glass is full.
    /// </summary>
    private static readonly Vector2 _middle = (0, 1.1f);

    /// <param name="jug">The jug whose juice is seen in the straw.</param>
    public static Glass AddTo(
        SceneObject room, Cafe cafe, CookingVisualizationProvider serving, Vector2 foot, float spoutHeight, GlassColorFiller jug)
    {
        var thing = Content.Figure("glass");
        thing.Add(new SortingGroup { Order = JuiceSortingOrders.Glass });
        thing.Add(new PopInOnEnable());
        StandingShadow.AddTo(thing, width: 1.3f);
        thing.WithTouchReaction(Movements.Wobble, "glass-clink");
        var crockery = thing.AddCrockery(cafe, serving, CafeId.Juice, emptying: GuestActions.Drink);
        crockery._servedSize = ServedSize;

        var (inside, back) = (thing.Get<Figure>()!.Part("inside"), thing.Get<Figure>()!.Part("back"));
        var shape = inside.Get<SpriteRenderer>()!.Sprite!;
        var level = JuiceLevel.AddTo(inside, share: 1);
        // The fill takes as long as the blender pours, so that juice and stream end together. Its
        // start lies one level height below zero: with a height of 2, a band begins at y = -2.
        var fill = thing.Add(new GlassFill
        {
            _maxHeight = level._height,
            _defaultYPosition = -level._height,
            _fillDuration = Blender.PourTime,
        });
        // Set after the fill exists, because MakeLayer and the preparation both use it.
        fill._spawnerBehaviour = thing.AddSpawner("Layer", MakeLayer, prepare: layer =>
        {
            layer.SetParent(level._juice.SceneObject, Keep.Local);
            fill.AddSprites(layer);
        });

        var glass = thing.Add(new Glass
        {
            _crockery = crockery,
            _identifier = thing.Get<ObjectIdentifier>()!,
            _level = level,
            _stream = JuiceStream.AddTo(back, from: spoutHeight, to: 0.2f, shape),
            _fill = fill,
            _middle = thing.Add("Middle", _middle).Transform,
        });
        // Each collider is cached before the color or material is set, as that step works on the
        // guest. The jug is reset last, so that it doesn't keep this guest for later glasses.
        crockery._dish._served.Add(guest =>
        {
            fill.CacheCollider(guest.Get<Collider>()!);
            fill.SetCharacterGlassColor();
            jug.CacheCollider(guest.Get<Collider>()!);
            jug.SetCharacterGlassMaterial();
            jug.ResetCollider();
        });
        thing.ListenTo<BarChannel.ConstraintGlassDrag>(glass.StandStill);
        room.Add(thing, at: foot);
        return glass;

        SceneObject MakeLayer()
        {
            var layer = new SceneObject("Layer", new SpriteRenderer
            {
                Sprite = shape,
                Masking = Masking.Inside,
                Order = UppermostLayer,
            });
            // Local to the juice, since the spawner's preparation sets the parent with Keep.Local.
            layer.Transform.LocalPosition = (0, fill._defaultYPosition);
            return layer;
        }
    }
}
