/*
 * Checks the kitchen's helpers on a bare host: the order in which food indices are dealt, what a
 * container collects and how it colours the juice, when a dish counts as done, and who hears
 * whether the main object rests. The tests build objects under the host's root, wire them by hand
 * through their fields and events, and count callbacks in local variables. Spawned objects must be
 * announced to their provider before their action is invoked, and a frame is run where creation or
 * destruction has to take effect. xUnit makes a new instance for every test, so no host is shared.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>What food goes through on its way into a blender or pot.</summary>
public sealed class ContainerTests : IDisposable
{
    private const int Boot = 2;

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Food_comes_in_any_order_each_once_and_the_boot_last()
    {
        var order = _host.Root.Add(new CookingVisualizeSequencedRandomizer { _repeatableIndex = Boot });
        var returned = 0;
        order._forceIndexReturned.Add(() => returned++);
        order.SetMax(5);
        var next = order.GetIndex();
        // GetIndex peeks without taking: two calls agree, and the first GetValue then yields that
        // same index.
        Assert.Equal(next, order.GetIndex());
        int[] taken = [.. Enumerable.Range(0, 5).Select(_ => order.GetValue())];
        Assert.Equal((next, Boot), (taken[0], taken[^1]));
        Assert.Equal([0, 1, 2, 3, 4], taken.Order());

        // The second 4 must not be stored twice. With 4 and 0 waiting, moving the first to the end
        // gives 0, 4, and forcing the repeatable index puts 2 in front, hence 2, 0, 4.
        foreach (var index in (int[])[4, Boot, 4, 0])
            order.ReturnValueToList(index);
        Assert.Equal(1, returned);
        order.AddFirstItemToEnd();
        order.ForceProvideRepeatableIndex();
        Assert.Equal([Boot, 0, 4], Enumerable.Range(0, 3).Select(_ => order.GetValue()));
    }

    [Fact]
    public void No_index_leads_beyond_what_there_is()
    {
        var order = _host.Root.Add(new CookingVisualizeSequencedRandomizer { _repeatableIndex = Boot });
        // One randomizer runs through all the cases, so what an earlier maximum left behind is
        // tested too. Asking for 0 keeps the former count of 3, and nine draws exceed every count,
        // so the supply has to be renewed.
        foreach (var (asked, count) in ((int, int)[])[(5, 5), (3, 3), (0, 3), (4, 4)])
        {
            order.SetMax(asked);
            Assert.All(Enumerable.Range(0, 9).Select(_ => order.GetValue()), index => Assert.InRange(index, 0, count - 1));
        }
    }

    [Fact]
    public void A_container_collects_what_its_task_takes_in_the_first_color_that_fits()
    {
        var jug = new BarContainerVisualization();
        List<Color> juice = [];
        jug._paintObjects.Add(colors => juice.AddRange(colors.Colors));
        // Food 3 fits both the second and the third entry. The black expected below shows that the
        // earlier entry wins.
        var data = new ColorIdentifierData
        {
            _objectColorIdentifiers = [Gives(Color.White, 1), Gives(Color.Black, 2, 3), Gives(Color.White, 3)],
        };
        var container = _host.Root.Add("Container", jug).AddContainer(data, new MatchByIdentifiers(new(1, 3)), jug);
        var foods = container.Get<TaskContainerProvider>()!;
        var collected = 0;
        container._onCollect.Add(() => collected++);
        _host.Frame();

        foreach (var id in (int[])[3, 4, 1])
        {
            var food = _host.Root.Add("Food", new ObjectIdentifier { _identifiersData = id }, new TaskActionInvoker());
            foods.OnObjectSpawned(food);
            // Announcing the same food twice must not make one action collect it twice: of the
            // foods 3, 4 and 1, the task takes 3 and 1, so the count is 2.
            foods.OnObjectSpawned(food);
            food.Get<IActionInvoker>()!.DoAction();
        }
        jug.DispatchJuiceFill();
        Assert.Equal(2, collected);
        Assert.Equal([Color.Black, Color.White], juice);

        // A collection without identifiers is refused with one logged error, and the count stays
        // at 2.
        container.Collect(new VisualIdentifiersCollection([]));
        Assert.Equal((2, "Identifier not found"), (collected, Assert.Single(_host.Errors)));
        container.ResetContainer();
        juice.Clear();
        jug.DispatchJuiceFill();
        Assert.Empty(juice);
    }

    [Fact]
    public void Each_dish_tells_once_that_it_is_done_and_what_was_eaten_is_forgotten()
    {
        var dishes = _host.Root.Add(new CookingVisualizationProvider { _taskHandler = _host.Root.Add(new TaskHandler()) });
        List<int> done = [];
        dishes.objectActionComplete.Add(done.Add);
        var eaten = AddDish();
        dishes.OnSpawnedObject(eaten);
        eaten.Destroy();
        _host.Frame();

        var dish = AddDish();
        dishes.OnSpawnedObject(dish);
        // The repeated announcement must not lead to a second completion, which Assert.Single
        // below would catch.
        dishes.OnSpawnedObject(dish);
        dish.Get<TaskActionInvoker>()!.DoAction();
        Assert.Throws<KeyNotFoundException>(() => dishes.GetByObjectIdentifier(eaten.StableId));

        var id = Assert.Single(done);
        Assert.Equal(dish, dishes.GetByObjectIdentifier(id));
        Assert.Equal([7], dishes.GetIdentifiersByVisualId(id));
        dishes.Dispose();
        _host.Frame();
        Assert.True(dish.IsGone);

        SceneObject AddDish()
        {
            var answer = new TaskActionInvoker();
            var dish = _host.Root.Add("Dish", answer);
            // The transmitter shares its invoker with the dish, so the test's DoAction on that
            // invoker is what completes the dish.
            dish.Add(new GlobalGameplayActionTransmitter
            {
                _actionInvoker = answer,
                _objectIdentifier = dish.Add(new ObjectIdentifier { _identifiersData = 7 }),
            });
            return dish;
        }
    }

    [Fact]
    public void Who_asks_learns_whether_the_main_object_rests_and_nobody_else()
    {
        var hold = new DraggableObject();
        _host.Root.Add("Glass", hold, new DraggableMainObject { _draggable = hold });
        var (answers, others) = (new List<bool>(), new List<bool>());
        var asker = _host.Root.Add("Asker").Add(new DraggableMainObjectListener());
        asker._isDragging.Add(answers.Add);
        _host.Root.Add("Other").Add(new DraggableMainObjectListener())._isDragging.Add(others.Add);

        // The listener's event carries true while the main object rests and false while it is
        // dragged.
        asker.CheckDrag();
        hold.SetIsDraggingState(true);
        asker.CheckDrag();
        Assert.Equal([true, false], answers);
        Assert.Empty(others);
    }

    private static ObjectColorIdentifier Gives(Color color, params int[] foods) =>
        new() { _identifiersData = new IdentifiersData(foods), _color = color };
}
