/*
 * Gives a bottle a creator of spills, which picks a drawing by the topping's identifier and tints
 * it. Each new spill is handed to the room, placed within the given bounds, and removes itself
 * after a while.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What drips from bottles onto the worktop, and fades there.</summary>
internal static class Spills
{
    private const float Size = 0.45f;

    /// <param name="where">Finds a place for each.</param>
    /// <returns>Lets the bottle drip.</returns>
    public static DecalByIdCreator AddSpills(this SceneObject bottle, SceneObject room, CafeId topping, ConfigurePositionInBounds where)
    {
        // Sauces share one drawing and differ by color, while sprinkles get white so that the tint
        // does not change them.
        var spills = bottle.Add("Spills").Add(new DecalByIdCreator
        {
            _decalHolder =
            [
                new DecalHolder(Toppings.IdsOf(Toppings.Sauces), Make("decal-sauce-1")),
                new DecalHolder(CafeId.Sprinkles, Make("decal-sprinkles-1")),
            ],
            _color = topping == CafeId.Sprinkles ? Color.White : Taste.Of(topping).Color,
        });
        spills._decalCreated.Add(spill =>
        {
            // Leaves the bottle before it is placed, so that it does not move along with it.
            spill.SetParent(room);
            where.ConfigurePosition(spill);
            spill.Transform.PunchScale((0.1f, -0.1f), 0.4f, swings: 5);
            var figure = spill.Get<Figure>()!;
            // Lies for 2 seconds, fades for 1, and is destroyed after about 3 in all.
            new Sequence().Interval(2).Append(figure.FadeTo(0, 1)).OnDone(spill.Destroy).BoundTo(figure);
        });
        return spills;
    }

    private static SceneObject Make(string drawing)
    {
        var spill = Content.Figure(drawing, Size);
        spill.Add(new SortingGroup { Order = PancakeSortingOrders.Spills });
        spill.Add(new SpriteColorProxy { _sprite = spill.GetBelow<SpriteRenderer>()! });
        return spill;
    }
}
