/*
 * Sets up the row of food and the task that judges what falls into the vessel. AddFood makes one
 * counter, has AddTask build the judging components around it, then joins randomizer, pool,
 * spawner and FoodRow. Make builds a single piece when its template is asked for. The end of a
 * piece's fall invokes its task action, and the verdict comes back to the row as Take or Refuse,
 * which spawn a successor once the piece gives up its place.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Wires food that lies ready to the vessel that it goes into.</summary>
internal static class FoodRows
{
    /// <summary>
    /// Places run rightwards from FirstPlace: index 0 lies at x = -7.8, index 4 at -7.8 + 4 * 1.75
    /// = -0.8.
    /// </summary>
    private const int PlaceCount = 5;
    private const float FirstPlace = -7.8f;
    private const float Distance = 1.75f;
    private const float FallTime = 0.16f;

    /// <summary>Five of the tastes at a time. Last of all comes a boot, which the vessel refuses.</summary>
    /// <param name="contents">Shows what is in the vessel.</param>
    /// <param name="capacity">More than these hop back.</param>
    public static FoodRow AddFood(
        this SceneObject room, Cafe cafe, IReadOnlyList<CafeId> tastes, FoodVessel vessel, IContainerVisualization contents, int capacity)
    {
        // One instance is shared by the task, which checks it, and by the row's modifier, which
        // raises and resets it. Two separate ones would leave the task unaware of what the row
        // took.
        var count = new CounterCheckerData { _maxValue = capacity };
        var (container, provider) = AddTask(room, tastes, contents, count);

        // The boot is appended after the tastes below, so its index equals their count: with six
        // tastes these have 0 to 5 and the boot 6. Keep it last, or this index points at another
        // template.
        var order = room.Add(new CookingVisualizeSequencedRandomizer { _repeatableIndex = tastes.Count });
        var pool = room.Add(new RandomizerSceneObjectsPool { _randomizer = order });
        var spawner = room.Add(new SpawnerWithPool { _poolBehaviour = pool });
        var row = room.Add("Food", at: (0, CafePlaces.ShelfHeight)).Add(new FoodRow
        {
            _places = [.. Enumerable.Range(0, PlaceCount).Select(static i => new Vector2(FirstPlace + i * Distance, 0))],
            _spawner = spawner,
            _count = room.Add(new CounterCheckerDataModifier { _counterCheckerData = count }),
            _container = container,
        });
        // Set only now because the templates capture the row, which itself needs the spawner. It
        // has to be in place before the row starts and spawns its first pieces.
        pool._spawnerData = new SceneObjectsSpawnerData
        {
            _objects = [.. tastes.Append(CafeId.Boot).Select(taste => new Template($"{taste}", () => Make(taste, cafe, vessel, row, order)))],
        };
        spawner._onInstantiatedObject.Add(static food => food.Get<IndexValueHolder>()!.PickUpCurrentIndex());
        spawner._onInstantiatedObject.Add(provider.OnObjectSpawned);
        spawner._onInstantiatedObject.Add(row.Place);
        // Handed over as a function, so each call reads what lies ready at that moment.
        cafe.Wishes._inReach = () => row.Tastes;
        return row;
    }

    /// <summary>One that never ends: whatever belongs into the vessel is right, as long as there is room.</summary>
    private static (ContainerHandler Container, TaskContainerProvider Provider) AddTask(
        SceneObject room, IReadOnlyList<CafeId> tastes, IContainerVisualization contents, CounterCheckerData count)
    {
        // Only the tastes count as correct. The boot is missing from the identifiers, and so ends
        // up in Refuse.
        var task = new BaseTaskData(Taste.Colors(tastes), new BlenderTaskPurpose
        {
            _correctlyData = new IdentifiersData([.. tastes.Select(static taste => (int)taste)]),
            _counterCheckerData = count,
        });
        task.TaskActionPurposeCollection._purposeOrderModifier = new RepeatableSequencedPurposeOrderModifier();

        var observer = new VisualIdentifierActionsObserver();
        var handler = new TaskHandler { _taskDataCollection = new TaskDataCollection(task), _actionsObserver = observer };
        var container = new ContainerHandler { _taskHandler = handler, _containerVisualization = contents };
        var provider = new TaskContainerProvider { _container = container };
        provider._onChooseObject.Add(observer.CheckAction);
        observer._provider = provider;
        // Subscribed before the handler joins the room, so that no initialization from there on
        // passes the provider by.
        handler.TaskInitialized += provider.InitialProvider;
        var reactions = new ByVisualIdentifierProvider { _visualizationProvider = provider };
        var visualization = new SingleTaskVisualizationHandler { _taskHandler = handler, _taskActionVisualizerProvider = reactions };
        room.Add("Cooking", observer, provider, container, reactions, visualization, handler, new BeginsTasks());
        return (container, provider);
    }

    private static SceneObject Make(
        CafeId taste, Cafe cafe, FoodVessel vessel, FoodRow row, CookingVisualizeSequencedRandomizer order)
    {
        var thing = Content.Figure(Taste.Of(taste).Name).Ticklish(Movements.Squash, "fruit-land");
        thing.Add(new ObjectIdentifier { _identifiersData = taste });
        thing.Add(new PopsIn());
        var index = thing.Add(new IndexValueHolder { _valueGetter = order });
        // FoodRow.Replace shares the index before it spawns the successor, so keep that order when
        // changing either side.
        index._shareHoldedIndex.Add(order.ReturnValueToList);

        var fall = thing.Add(new TweenMover { _target = thing.Transform, _duration = FallTime, _local = true });
        var hold = thing.Carriable();
        var food = thing.Add(new Food
        {
            _taste = taste,
            _vessel = vessel,
            _hold = hold,
            _sorting = thing.Add(new SortingGroup { Order = CafePlaces.RoomOrder + 20 }),
            _landing = thing.Add(new IngredientsPositionSetter { _positionSetter = fall, _positionProvider = vessel._landings }),
        });
        hold._pickedUp.Add(() => cafe.Name(taste));
        hold._letGo.Add(food.DropAt);
        thing.Clicked(_ =>
        {
            // Asked before JumpIn, which may change the answer. Food that isn't ready goes
            // unnamed, but JumpIn is called all the same.
            if (food.IsReady)
                cafe.Name(taste);
            food.JumpIn();
        });

        // The verdict waits for the fall to complete, so the row counts a piece on landing and not
        // when it is let go.
        fall._completed.Add(thing.Add(new TaskActionInvoker()).DoAction);
        var reactions = thing.Add(new TaskActionVisualizer());
        reactions._correctAction.Add(() => row.Take(food));
        reactions._wrongAction.Add(() => row.Refuse(food));
        food._jumped.Add(() => row._jumped.Raise(food));
        return thing;
    }
}
