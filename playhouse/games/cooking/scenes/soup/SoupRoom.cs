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
        BusNames.Register<SoupChannel>();
        var room = new SceneObject("Soup");
        var serving = room.AddServing(cafe);
        var pot = Pots.Add(room, _potFoot);
        var ladle = Ladles.Add(pot);
        PepperMills.Add(room, cafe, _mill);

        var bowls = room.Add(new SimpleSpawner { _spawnableObject = new Template("Bowl", () => Bowls.Make(cafe, serving)) });
        bowls._onObjectSpawned.Add(bowl =>
        {
            bowl.SetParent(room);
            bowl.Transform.Position = _bowlFoot;
            bowl.Get<Dish>()!._served.Add(_ => bowls.SpawnObject(1));
        });
        bowls._onObjectSpawned.Add(ladle.Expect);
        // With the next round there is one already.
        var first = room.Add(new CallActionOnce());
        first._actionInvoked.Add(() => bowls.SpawnObject(1));
        serving.initialProvider.Add(first.DoAction);

        var pantry = room.AddPantry(pot._container, Taste.Vegetables, taste => Vegetables.Make(taste, cafe, pot));
        pantry._spawner._onInstantiatedObject.Add(pot._whirl._landings.SetProviderToObject);
        pot._leaping.Add(pantry.Replace);
        cafe.Wishes._inReach = () => [.. pantry.Tastes, .. pot.NewTastes];
        room.Hears<SoupChannel.IngredientAddedInSoup>(pot.Gulp);

        var hint = room.AddRestHints(cafe, ShowNextStep);
        pot._missedFood.Add(() => hint.Show(ShowNextStep));
        room.Hears<SoupChannel.EmptyPlateClicked>(ladle.Call);
        return room;

        void ShowNextStep(HintHand hand) => hand.Tap(
            ladle.Bowl.IsFull ? ladle.Bowl._soup
            : pot.IsEmpty ? pantry.Pick(cafe.Wishes.Wished).Transform
            : ladle._grip.Transform);
    }
}
