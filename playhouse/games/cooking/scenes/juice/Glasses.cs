/*
 * Assembles a juice glass that can be carried or clicked on its way to a guest. Add creates the
 * permission filter and the dish first, then the level, the fill with its spawner of bands, and at
 * last the Glass that ties them together. A click calls the glass's FlyToGuest, and serving lends
 * the guest's collider to the jug for as long as it takes to set the material.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes glasses, which a juice fills in bands.</summary>
internal static class Glasses
{
    /// <summary>The layers of any juice lie over each other below this.</summary>
    private const int UppermostLayer = 9;

    /// <param name="jug">Whose juice is seen in the straw.</param>
    public static Glass Add(SceneObject room, Cafe cafe, CookingVisualizationProvider serving, Vector2 foot, float spoutHeight, GlassColorFiller jug)
    {
        var thing = Content.Figure("glass");
        thing.Add(new SortingGroup { Order = JuiceOrders.Glass });
        thing.Add(new PopsIn());
        thing.Ticklish(Movements.Wobble, "glass-clink");
        // Starts as not permitted, for the glass is empty. Carrying and the Glass component share
        // this one filter, so a change made through the glass also counts for the hand.
        var (isFull, dish) = (thing.Add(new DefaultFilter { _permissionState = false }), thing.AddDish(cafe, serving, CafeId.Juice));

        var inside = thing.Get<Figure>()!.Part("inside");
        var level = JuiceLevel.AddTo(inside, share: 1);
        // Band height and start come from the same level: with a height of 2, a band starts at y =
        // -2. The duration is the blender's, to keep the rise in step with the pouring.
        var fill = thing.Add(new GlassFill { _maxHeight = level._height, _defaultYPosition = -level._height, _fillDuration = Blender.PourTime });
        fill._spawnerBehaviour = thing.AddSpawner("Layer", MakeLayer, prepare: layer =>
        {
            // Keeping the local position preserves the start offset from MakeLayer, now counted
            // from the juice.
            layer.SetParent(level._juice.SceneObject, Keep.Local);
            fill.AddSprites(layer);
        });

        var glass = thing.Add(new Glass
        {
            _dish = dish,
            _hand = thing.Carriable(isFull),
            _touch = thing.Get<Tickles>()!,
            _identifier = thing.Get<ObjectIdentifier>()!,
            _level = level,
            _stream = JuiceStream.AddTo(thing.Get<Figure>()!.Part("back"), from: spoutHeight, to: 0.2f, inside.Get<SpriteRenderer>()!.Sprite!),
            _fill = fill,
            _attachment = thing.Add(new ItemAttachment { _targetTransform = thing.Transform, _attachDuration = 0.2f }),
            _meal = thing.Add(new EatReactionDispatcher { _mealId = thing.Get<ObjectIdentifier>()! }),
            _isFull = isFull,
        });
        // The order matters: the jug needs the guest's collider before it can set the material,
        // and lets go of it afterwards because the jug serves further glasses.
        glass._dish._served.Add(guest =>
        {
            jug.CacheCollider(guest.Get<Collider>()!);
            jug.SetCharacterGlassMaterial();
            jug.ResetCollider();
        });
        thing.Clicked(_ => glass.FlyToGuest());
        thing.Hears<BarChannel.ConstraintGlassDrag>(glass.StandStill);
        room.Add(thing, at: foot);
        return glass;

        SceneObject MakeLayer()
        {
            var layer = new SceneObject("Layer", new SpriteRenderer
            {
                Sprite = inside.Get<SpriteRenderer>()!.Sprite,
                Masking = Masking.Inside,
                Order = UppermostLayer,
            });
            // Read when a band is made, so the fill must have its start position by then.
            layer.Transform.LocalPosition = (0, fill._defaultYPosition);
            return layer;
        }
    }
}
