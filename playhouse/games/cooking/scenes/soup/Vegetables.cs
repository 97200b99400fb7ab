/*
 * Makes one food per call and wires it to the pot: its reaction runs LeapIn, and its landing hands
 * it to pot.Take.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes what goes into the pot, and the boot that it doesn't like.</summary>
internal static class Vegetables
{
    private const float SizeInPot = 0.7f;

    public static PantryFood Make(CafeId taste, Cafe cafe, Pot pot)
    {
        var food = FoodFactory.Make(taste, cafe, pot._surface.SceneObject, pot.Lid, SizeInPot);
        var thing = food.SceneObject;
        var place = thing.Add(new IngredientsPositionSetter { _positionSetter = food });
        food._landed.Add(() => pot.Take(food));
        food.FallsInto(CafeId.Pot);
        food.AddReactions(LeapIn);
        return food;

        void LeapIn()
        {
            // The boot leaps too, but the pot isn't told to expect it.
            if (taste != CafeId.Boot)
                pot.Expect();
            // Set before listeners hear of the leap.
            place.SetPosition();
            pot._leaping.Raise(thing);
        }
    }
}
