namespace Playhouse.Gameplay;

/// <summary>
/// Wires all that plays a task queue, on an object of its own. The tasks begin when that is first active, and what returns tells
/// how the child does.
/// </summary>
public static class TaskQueues
{
    /// <summary>Tasks that are solved by choosing an answer, such as with a tap.</summary>
    /// <param name="answers">Gets the answers of each task, in place of those before.</param>
    public static SingleTaskVisualizationHandler AddTaskQueue(
        this SceneObject parent, string name, SceneObject answers, TaskDataCollection tasks) =>
        parent.AddTaskQueue(name, answers.AddAnswerProvider(), tasks);

    /// <inheritdoc cref="AddTaskQueue(SceneObject, string, SceneObject, TaskDataCollection)"/>
    /// <param name="answers">Brings the answers, such as from a pool.</param>
    public static SingleTaskVisualizationHandler AddTaskQueue(
        this SceneObject parent, string name, IAnswerProvider answers, TaskDataCollection tasks)
    {
        var observer = new VisualIdentifierActionsObserver { _provider = answers };
        return parent.AddQueue(name, tasks, answers, observer, id =>
        {
            // Tapped again and again it still answers once, and its movement isn't begun in the middle of itself.
            if (answers.GetByObjectIdentifier(id).Get<TaskActionVisualizer>() is not { IsReacting: true })
                observer.CheckAction(id);
        });
    }

    /// <summary>
    /// Tasks that are solved by bringing an answer to where it belongs. The answers have a <see cref="CollidedTaskActionInvoker"/>.
    /// </summary>
    /// <inheritdoc cref="AddTaskQueue(SceneObject, string, SceneObject, TaskDataCollection)"/>
    public static SingleTaskVisualizationHandler AddContactQuiz(
        this SceneObject parent, string name, SceneObject answers, TaskDataCollection tasks) =>
        parent.AddContactQuiz(name, answers.AddAnswerProvider(), tasks);

    /// <inheritdoc cref="AddContactQuiz(SceneObject, string, SceneObject, TaskDataCollection)"/>
    /// <param name="answers">Brings the answers, such as from a pool.</param>
    public static SingleTaskVisualizationHandler AddContactQuiz(
        this SceneObject parent, string name, IAnswerProvider answers, TaskDataCollection tasks)
    {
        var observer = new CollidedIdentifierActionsObserver { _provider = answers };
        return parent.AddQueue(name, tasks, answers, observer, observer.CheckAction);
    }

    /// <summary>Makes answers of all that it spawns, for any of the queues.</summary>
    /// <param name="perTask">How many come with each task; 0 leaves it to the game.</param>
    public static SpawnedAnswerProvider AsAnswers(this SpawnerBehaviour spawner, int perTask = 0)
    {
        var answers = spawner.SceneObject.Add(new SpawnedAnswerProvider { _spawner = spawner, _perTask = perTask });
        spawner._onInstantiatedObject.Add(answers.OnSpawnedObject);
        return answers;
    }

    /// <summary>Calls it with each task, the first one too, once that is shown.</summary>
    public static void OnEachTask(this BaseTaskVisualizationHandler tasks, Action<BaseGameplayData> shown)
    {
        tasks._initialized.Add(shown);
        tasks._taskCompleted.Add(shown);
    }

    /// <summary>Lets an answer react with these movements, one after the other, when it was right or wrong.</summary>
    public static TaskActionVisualizer AddReactions(this SceneObject answer, IVisualizer[] right, IVisualizer[] wrong)
    {
        return answer.Add(new TaskActionVisualizer
        {
            _correctActionVisualizer = AddPlayer(right),
            _wrongActionVisualizer = AddPlayer(wrong),
        });

        SequentialPlaybackAsync AddPlayer(IVisualizer[] visualizers)
        {
            foreach (var visualizer in visualizers.OfType<Component>())
                answer.Add(visualizer);
            return answer.Add(new SequentialPlaybackAsync { _visualizers = visualizers });
        }
    }

    private static TaskVisualIdentifierProvider AddAnswerProvider(this SceneObject answers) =>
        answers.Add(new TaskVisualIdentifierProvider { _rootTransform = answers.Transform, _replaces = true });

    private static SingleTaskVisualizationHandler AddQueue<TObserver>(
        this SceneObject parent, string name, TaskDataCollection tasks, IAnswerProvider answers, TObserver observer, Action<int> check)
        where TObserver : Component, IActionsObserver
    {
        var handler = new TaskHandler { _taskDataCollection = tasks, _actionsObserver = observer };
        var reactions = new ByVisualIdentifierProvider { _visualizationProvider = answers };
        var visualization = new SingleTaskVisualizationHandler { _taskHandler = handler, _taskActionVisualizerProvider = reactions };

        // The next task listens already while the last reaction plays. Heard before the visualization, which may show it at once.
        handler.TaskCompleted += _ => observer.Enabled = false;
        handler.TaskQueueCompleted += () => observer.Enabled = false;
        visualization.OnEachTask(Show);
        answers.AnswerSelected.Add(id =>
        {
            if (observer.Enabled)
                check(id);
        });

        parent.Add(name, observer, reactions, visualization, handler, new TaskQueueStarter());
        return visualization;

        void Show(BaseGameplayData task)
        {
            observer.Enabled = true;
            answers.InitialProvider(task);
        }
    }
}
