using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// The café's guests with a table of plain dishes. A dish can be carried to a guest; a tap sends it to the one who is wishing. What is
/// eaten comes anew. At the right lie a ball of cream and some pepper, for faces.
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
        ("Tower of ice", CafeId.IceCream, [CafeId.Chocolate]),
    ];

    protected internal override string Pack => "cooking";

    protected internal override IReadOnlyList<string> Packs => [Pack, "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["cooking/guests", "cooking/cafe", "shared/particles", "shared/things"];

    protected internal override void Build(SceneObject root)
    {
        CafeSignals.Register();
        root.Add("Camera", new Camera { Background = Color.Parse("#bfe6f2") });
        var registry = new GlobalGameplayVisualization();
        root.Add("Registry", registry, new CharacterDependencyContainer { _sourceProvider = registry });
        root.Add(new CloseMouthDispatcher { _characterSetter = registry, _filter = root.Add(new EmptyHandFilter()) });
        var guests = Guests.AddTo(root);
        root.Add(Figure("counter")).Add(new SortingGroup { Order = CafePlaces.CounterOrder });

        var tasks = root.Add(new GlobalTaskHandler());
        tasks._actionDone.Add(registry.Done);
        tasks._actionFail.Add(registry.Failed);
        var cafe = new Cafe
        {
            Guests = guests,
            Tasks = tasks,
            Wishes = Wishes.AddTo(root, guests),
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

        var cream = AddThing(table, "Cream", _menu.Length);
        var flavor = cream.Add(new ObjectIdentifier { _identifiersData = CafeId.Kiwi });
        var smears = cream.Add(new CreamFaceReactionDispatcher { _identifier = flavor });
        cream.Add(new TriggerStayProxy())._stay.Add(smears.React);
        cream.Draggable();
        var pepper = AddThing(table, "Pepper", _menu.Length + 1);
        pepper.Add(new TriggerStayProxy())._stay.Add(pepper.Add(new SneezeReactionDispatcher()).React);
        pepper.Draggable();
        return table;
    }

    private static SceneObject AddThing(SceneObject table, string name, int place)
    {
        var thing = table.Add(Figure("mushroom", scale: 0.5f), at: (place * 1.7f - 5.95f, -4));
        thing.Name = name;
        thing.Add(new SortingGroup { Order = CafePlaces.RoomOrder });
        return thing;
    }

    private static void AddDish(SceneObject table, Cafe cafe, CookingVisualizationProvider serving, int place)
    {
        var (name, kind, tastes) = _menu[place];
        var thing = AddThing(table, name, place);
        var dish = thing.AddDish(cafe, serving, kind);
        thing.Get<ObjectIdentifier>()!.List([kind, .. tastes]);
        var meal = thing.Add(new EatReactionDispatcher { _mealId = thing.Get<ObjectIdentifier>()! });
        var delivery = thing.Add(new Delivery { _dish = dish, _hand = thing.Draggable() });
        thing.OnClick(_ => delivery.FlyToGuest());
        dish._served.Add(guest =>
        {
            if (kind == CafeId.Juice)
                guest.Get<SpriteColorSetter>()!.SetValue([.. tastes.Select(taste => Taste.Of(taste).Color)]);
            if (kind == CafeId.Soup)
                guest.Get<SpriteColorProxy>()!.SetColor(Taste.Of(tastes[0]).Color);
            meal.Feed(guest);
            if (kind == CafeId.IceCream)
                guest.Get<CommonCharacterAnimator>()!.PlayFreeze();
            thing.Destroy();
            AddDish(table, cafe, serving, place);
        });
    }
}
