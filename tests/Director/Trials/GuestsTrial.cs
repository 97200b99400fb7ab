using Playhouse.Games.Cooking;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// The café's guests with a table of plain dishes. A dish can be carried to a guest; a tap sends it to the one who is wishing. What is
/// eaten comes anew.
/// </summary>
internal sealed class GuestsTrial : Trial
{
    private static readonly (string Name, CafeId Kind, CafeId[] Tastes)[] _menu =
    [
        ("Lemonade", CafeId.Juice, [CafeId.Lemon, CafeId.Kiwi, CafeId.Blueberry]),
        ("Banana juice", CafeId.Juice, [CafeId.Banana, CafeId.Pineapple]),
        ("Chilli soup", CafeId.Soup, [CafeId.Chilli]),
        ("Onion soup", CafeId.Soup, [CafeId.Onion]),
        ("Pancakes", CafeId.Pancakes, [CafeId.Honey]),
        ("Ice cream", CafeId.IceCream, [CafeId.Chocolate]),
    ];

    protected internal override string Pack => "cooking";

    protected internal override IReadOnlyList<string> Packs => [Pack, "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["cooking/guests", "shared/particles", "shared/things"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#bfe6f2") });
        var registry = new GlobalGameplayVisualization();
        root.Add("Registry", registry, new CharacterDependencyContainer { _sourceProvider = registry });
        SceneObject[] guests = [.. Guests.All.Select(guest => root.Add(Guests.Make(guest)))];
        root.Add("Counter",
            new PolygonRenderer
            {
                Points = [(-9.6f, CafePlaces.CounterTop), (9.6f, CafePlaces.CounterTop), (9.6f, -5.4f), (-9.6f, -5.4f)],
                Color = Color.Parse("#e8c39a"),
                Order = CafePlaces.CounterOrder,
            });

        var tasks = root.Add(new GlobalTaskHandler());
        tasks._actionDone.Add(registry.Done);
        tasks._actionFail.Add(registry.Failed);
        var cafe = new Cafe
        {
            Guests = guests,
            Tasks = tasks,
            Wishes = root.Add(new Wishes()),
            Hand = root.AddHand(),
            Narrator = root.AddNarrator("GuestsTrial"),
        };
        root.Add(MakeTable(cafe));
        root.Add(new StartEventDispatcher())._started.Add(tasks.BeginTask);
    }

    private static SceneObject MakeTable(Cafe cafe)
    {
        var table = new SceneObject("Table");
        var serving = table.AddServing(cafe);
        for (var i = 0; i < _menu.Length; i++)
            AddDish(table, cafe, serving, i);
        return table;
    }

    private static void AddDish(SceneObject table, Cafe cafe, CookingVisualizationProvider serving, int place)
    {
        var (name, kind, tastes) = _menu[place];
        var thing = table.Add(Figure("mushroom", scale: 0.5f), at: (place * 1.7f - 4.25f, -4));
        thing.Name = name;
        thing.Add(new SortingGroup { Order = CafePlaces.RoomOrder });
        var dish = thing.AddDish(cafe, serving, kind);
        thing.Get<ObjectIdentifier>()!.List([kind, .. tastes]);
        var meal = thing.Add(new EatReactionDispatcher { _mealId = thing.Get<ObjectIdentifier>()! });
        var carried = thing.Carriable();
        carried._pickedUp.Add(dish.PickUp);
        carried._letGo.Add(_ => dish.LetGo());
        thing.Clicked(_ => dish.FlyToGuest());
        dish._refused.Add(() => carried.Home = table.Transform.ToWorld((place * 1.7f - 4.25f, -4)));
        dish._served.Add(guest =>
        {
            if (kind == CafeId.Juice)
                guest.Get<SpriteColorSetter>()!.SetValue([.. tastes.Select(taste => Taste.Of(taste).Color)]);
            if (kind == CafeId.Soup)
                guest.Get<SpriteColorProxy>()!.SetColor(Taste.Of(tastes[0]).Color);
            meal.Feed(guest);
            thing.Destroy();
            AddDish(table, cafe, serving, place);
        });
    }
}
