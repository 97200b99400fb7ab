using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A pot, five of eight vegetables, a ladle, a bowl, and a pepper mill that makes guests sneeze.</summary>
internal static class SoupRoom
{
    private static readonly Vector2 _potFoot = (0, CafePlaces.StoveFoot);
    private static readonly Vector2 _bowlFoot = (3.7f, -3.2f);
    private static readonly Vector2 _mill = (-3.5f, -2.3f);

    public static SceneObject Make(Cafe cafe)
    {
        var room = new SceneObject("Soup");
        var serving = room.AddServing(cafe);
        var pot = PotFactory.AddTo(room, _potFoot);
        var bowls = room.AddDishStand<Bowl>(serving);
        bowls._make = () => BowlFactory.AddTo(room, cafe, serving, _bowlFoot);
        var ladle = LadleFactory.AddTo(pot, bowls);
        PepperMillFactory.AddTo(room, cafe, _mill);

        var pantry = room.AddPantry(pot._container, Taste.Vegetables, taste => Vegetables.Make(taste, cafe, pot));
        pantry._spawner._onInstantiatedObject.Add(pot._surface._landings.SetProviderToObject);
        pot._leaping.Add(pantry.Replace);
        cafe.Wishes._inReach = () => [.. pantry.Tastes, .. pot.NewTastes];
        room.ListenTo<SoupChannel.IngredientAddedInSoup>(pot.Gulp);

        var hints = StepHints.AddTo(room, cafe, serving, FindNext);
        pot._container._onCollect.Add(hints.ReportStep);
        pot._begun.Add(hints.ReportStep);
        pot._missedFood.Add(hints.ReportQuestion);
        room.ListenTo<SoupChannel.EmptyPlateClicked>(ladle.Call);
        return room;

        // What was served is still there, but each guest is to get a soup of its own.
        Transform? FindNext() =>
            bowls.Current.IsFull ? bowls.Current._crockery.IsInFlight ? null : bowls.Current._soup
            : ladle.IsAtWork ? null
            : pantry.FindNext(cafe.Wishes.Wished, isEmpty: !pot.HasNewSoup, isFull: pot.IsFull) ?? ladle._grip.Transform;
    }
}
