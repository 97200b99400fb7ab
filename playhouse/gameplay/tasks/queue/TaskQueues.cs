namespace Playhouse.Gameplay;

/// <summary>
/// Wires all that plays a task queue, on an object of its own. The tasks begin when that is first active, and what returns tells
/// how the child does.
/// </summary>
public static class TaskQueues
{
    /// <summary>Tasks that are solved by choosing an answer, such as with a tap.</summary>
    /// <param name="answers">Gets the answers of each task.</param>
    public static SingleTaskVisualizationHandler AddTaskQueue(
        this SceneObject parent, string name, SceneObject answers, TaskDataCollection tasks)
    {
        var spawned = new TaskVisualIdentifierProvider { _rootTransform = answers.Transform };
        var observer = new VisualIdentifierActionsObserver { _provider = spawned };
        return parent.AddQueue(name, tasks, spawned, observer, id =>
        {
            // Tapped again and again it still answers once, and its movement isn't begun in the middle of itself.
            if (spawned.GetByObjectIdentifier(id).Get<TaskActionVisualizer>() is not { IsReacting: true })
                observer.CheckAction(id);
        });
    }

    /// <summary>
    /// Tasks that are solved by bringing an answer to where it belongs. The answers have a <see cref="CollidedTaskActionInvoker"/>.
    /// </summary>
    /// <inheritdoc cref="AddTaskQueue"/>
    public static SingleTaskVisualizationHandler AddContactQuiz(
        this SceneObject parent, string name, SceneObject answers, TaskDataCollection tasks)
    {
        var spawned = new TaskVisualIdentifierProvider { _rootTransform = answers.Transform };
        var observer = new CollidedIdentifierActionsObserver { _provider = spawned };
        return parent.AddQueue(name, tasks, spawned, observer, observer.CheckAction);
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

    private static SingleTaskVisualizationHandler AddQueue<TObserver>(
        this SceneObject parent, string name, TaskDataCollection tasks,
        TaskVisualIdentifierProvider spawned, TObserver observer, Action<int> check)
        where TObserver : Component, IActionsObserver
    {
        var handler = new TaskHandler { _taskDataCollection = tasks, _actionsObserver = observer };
        var reactions = new ByVisualIdentifierProvider { _visualizationProvider = spawned };
        var visualization = new SingleTaskVisualizationHandler { _taskHandler = handler, _taskActionVisualizerProvider = reactions };

        visualization._initialized.Add(Show);
        visualization._taskCompleted.Add(Show);
        // The next task listens already while the reaction to a right answer plays.
        visualization._onActionVisualizationStart.Add(() => observer.Enabled = false);
        visualization._actionDone.Add(() => observer.Enabled = true);
        spawned.AnswerSelected.Add(id =>
        {
            if (observer.Enabled)
                check(id);
        });

        parent.Add(name, spawned, observer, reactions, visualization, handler, new BeginsTasks());
        return visualization;

        void Show(BaseGameplayData task)
        {
            observer.Enabled = true;
            spawned.Dispose();
            spawned.InitialProvider(task);
        }
    }
}
