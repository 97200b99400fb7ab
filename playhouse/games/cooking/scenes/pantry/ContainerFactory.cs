using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets a blender or pot take food. It has a queue of its own, of which the guests hear nothing.</summary>
internal static class ContainerFactory
{
    /// <param name="tastes">What belongs into it.</param>
    /// <param name="capacity">Tells whether there is room for more.</param>
    /// <inheritdoc cref="AddContainer(SceneObject, ColorIdentifierData, TaskPurpose, IContainerVisualization)"/>
    public static ContainerHandler AddContainer(
        this SceneObject vessel, IReadOnlyList<CafeId> tastes, CounterCheckerData capacity, IContainerVisualization content)
    {
        var takes = new BlenderTaskPurpose
        {
            _correctlyData = new IdentifiersData([.. tastes.Select(static taste => (int)taste)]),
            _counterCheckerData = capacity,
        };
        return vessel.AddContainer(Taste.Colors(tastes), takes, content);
    }

    /// <param name="colors">What each food gives to it.</param>
    /// <param name="takes">Judges each food that is to go in. It is asked without end.</param>
    /// <param name="content">Shows what has gone in.</param>
    /// <returns>The container. The pantry needs it, and food reacts by its <see cref="TaskActionVisualizer"/>.</returns>
    public static ContainerHandler AddContainer(
        this SceneObject vessel, ColorIdentifierData colors, TaskPurpose takes, IContainerVisualization content)
    {
        var task = new BaseTaskData(colors, takes);
        task.TaskActionPurposeCollection._purposeOrderModifier = new RepeatableSequencedPurposeOrderModifier();
        var observer = new VisualIdentifierActionsObserver();
        var handler = new TaskHandler { _taskDataCollection = new TaskDataCollection(task), _actionsObserver = observer };
        var container = new ContainerHandler { _taskHandler = handler, _containerVisualization = content };
        var food = new TaskContainerProvider { _container = container };
        observer._provider = food;
        food._onChooseObject.Add(observer.CheckAction);
        handler.TaskInitialized += food.InitialProvider;

        var reactions = new ByVisualIdentifierProvider { _visualizationProvider = food };
        var answers = new SingleTaskVisualizationHandler { _taskHandler = handler, _taskActionVisualizerProvider = reactions };
        vessel.Add("Tasks", observer, container, food, reactions, answers, handler, new TaskQueueStarter());
        return container;
    }
}
