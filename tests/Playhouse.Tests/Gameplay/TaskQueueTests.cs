/*
 * Plays whole task queues with balloons as answers and checks what players would notice: the
 * question, the reaction and the end. A tap is a DoAction on a balloon, the matching reaction
 * takes a second and the wrong one 0.2 seconds, and the queue asks its next task when the reaction
 * is over. Listen turns the events of a handler into words such as "Red?", "yes", "no" and "end",
 * which the tests compare in order. Play drives the first queue, under _sky, by a small script.
 */
using System.Globalization;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class TaskQueueTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly SceneObject _sky;
    private readonly SingleTaskVisualizationHandler _tasks;

    public TaskQueueTests()
    {
        _sky = _host.Root.Add("Sky");
        _tasks = AddBalloons(_sky, _heard);
        // The queue begins in this frame. AddBalloons has attached the listeners before it, so the
        // first "Red?" is heard.
        _host.Frame();
    }

    private enum Tint { Red, Blue }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Three quick wrong taps give one "no", and taps during a right reaction or after the end give
    /// nothing. "again" drops the running reaction: in the fifth row 0.9 seconds after the new
    /// "yes" are too short for "Blue?". "cut" ends a reaction early, so the next task is asked at
    /// once, and with no reaction running it does nothing.
    /// </summary>
    [Theory]
    [InlineData("Red 1.1 Blue 1.1", "Red? yes Blue? yes end")]
    [InlineData("Blue 0.5 Red 1.1", "Red? no yes Blue?")]
    [InlineData("Blue Blue Blue 0.3 Red 0.1", "Red? no yes")]
    [InlineData("Red 0.5 Blue Red 0.6", "Red? yes Blue?")]
    [InlineData("Red 0.5 again 0.1 Blue 0.5 Red 0.9", "Red? yes Red? no yes")]
    [InlineData("Red 1.1 Blue 1.1 Blue Red 1.1 again Red 1.1", "Red? yes Blue? yes end Red? yes Blue?")]
    [InlineData("Red 0.5 cut 0.1 Blue 0.1 cut 0.1 cut", "Red? yes Blue? yes end")]
    public void A_queue_is_played_and_no_tap_during_a_reaction_answers_the_next_task(string play, string heard)
    {
        Play(play);
        Assert.Equal(heard, string.Join(' ', _heard));
        Assert.Equal(2, _sky.Transform.Children.Count);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_tap_that_comes_too_late_for_its_own_answer_is_no_answer_to_the_next_task()
    {
        var old = Balloon(_sky, Tint.Blue);
        // The listener taps a blue balloon of the red task at the very moment blue is asked. The
        // tint would match, but the balloon belongs to the task before and must not count.
        _tasks._taskCompleted.Add(_ => old.DoAction());
        Play("Red 1.1");
        Assert.Equal(["Red?", "yes", "Blue?"], _heard);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void Quick_fingers_answer_a_task_twice_at_once_and_no_reaction_is_cut_short_by_the_next_task()
    {
        var (pond, swim) = (_host.Root.Add("Pond"), new DurationData { _duration = 1 });
        var (fish, heard) = (new List<SceneObject>(), new List<string>());
        var shoal = pond.AddSpawner([Tint.Red, Tint.Red, Tint.Blue], MakeFish, prepare: fish.Add);
        Listen(pond.AddTaskQueue("Tasks", shoal.AsAnswers(), new TaskDataCollection(
            new ChoiceTask(Tint.Red).Times(2),
            new ChoiceTask(Tint.Blue))), heard);
        shoal.Spawn(3);
        _host.Frame();
        // In descending order of names the two red fish come first and the blue one last.
        var invokers = fish.OrderByDescending(next => next.Name).Select(next => next.Get<TaskActionInvoker>()!).ToArray();

        invokers[0].DoAction();
        // The data is shared by the fish but read as a reaction starts: the first swims for 1
        // second, the second for 0.2. At 0.5 the second is done and the first is not, so the blue
        // tap is still ignored; at 1.1 "Blue?" has been asked and the same tap counts.
        swim._duration = 0.2f;
        invokers[1].DoAction();
        invokers[2].DoAction();
        _host.Play(0.5f);
        invokers[2].DoAction();
        Assert.Equal(["Red?", "yes", "yes"], heard);
        _host.Play(0.6f);
        invokers[2].DoAction();
        _host.Play(0.3f);
        Assert.Equal(["Red?", "yes", "yes", "Blue?", "yes", "end"], heard);
        Assert.Empty(_host.Errors);

        SceneObject MakeFish(Tint tint)
        {
            var made = new SceneObject("Fish", new TaskActionInvoker(), new ObjectIdentifier { _identifiersData = tint });
            made.AddReactions(right: [new WaiterAsync { _durationData = swim }], wrong: []);
            return made;
        }
    }

    [Fact]
    public void Two_queues_play_side_by_side()
    {
        var (sea, heard) = (_host.Root.Add("Sea"), new List<string>());
        AddBalloons(sea, heard);
        _host.Frame();
        Play("Red 0.5");
        // Play taps under _sky alone, so the balloon of the other queue is tapped by hand, half a
        // second later. Its question changes at 1.5 seconds, independently of the first queue.
        Balloon(sea, Tint.Red).DoAction();
        Play("0.6 Blue 1.1");
        Assert.Equal(["Red?", "yes", "Blue?", "yes", "end"], _heard);
        Assert.Equal(["Red?", "yes", "Blue?"], heard);
    }

    [Fact]
    public void A_handler_of_all_queues_hears_of_each_while_it_is_enabled()
    {
        var heard = new List<string>();
        var all = _host.Root.Add(new TaskVisualizationHandler { _taskActionVisualizerProvider = _tasks._taskActionVisualizerProvider });
        Listen(all, heard);
        Play("again Blue 0.5 Red 1.1 Blue 1.1");
        all.Enabled = false;
        Play("again Red 1.1");
        Assert.Equal(["Red?", "no", "yes", "Blue?", "yes", "end"], heard);
    }

    [Fact]
    public void An_error_in_a_reaction_is_logged_and_the_game_goes_on()
    {
        Balloon(_sky, Tint.Red).SceneObject.Get<TaskActionVisualizer>()!._correctActionVisualizer = new Broken();
        // Blue follows Red with no time between, which works because a reaction that throws is
        // over at once and the next task is already there.
        Play("Red Blue 1.1");
        Assert.Equal(["Red?", "yes", "Blue?", "yes", "end"], _heard);
        Assert.Contains("torn", Assert.Single(_host.Errors));
    }

    [Fact]
    public void Leaving_in_the_middle_of_a_reaction_takes_nothing_along()
    {
        Scenes.Register<Core.EmptyScene>("Next");
        Play("Red 0.5");
        Scenes.Load("Next");
        // Two seconds are more than the rest of the reaction would have needed, so a reaction that
        // outlived its scene would be heard as "Blue?".
        Play("2");
        Assert.Equal("Next", Scenes.Active.Name);
        Assert.Empty(_host.Root.Transform.Children);
        Assert.Equal(["Red?", "yes"], _heard);
        Assert.Empty(_host.Errors);
    }

    private static SingleTaskVisualizationHandler AddBalloons(SceneObject sky, List<string> heard)
    {
        var balloons = Enum.GetValues<Tint>().Select(tint => new VisualIdentifierData(tint, new Template($"{tint}", MakeBalloon)));
        // The queue is added beside the sky and not in it, so the children of the sky are balloons
        // and can be counted.
        var tasks = sky.Parent!.AddTaskQueue("Tasks", answers: sky, new TaskDataCollection(
            new ChoiceTask(Tint.Red, balloons),
            new ChoiceTask(Tint.Blue, balloons)));
        Listen(tasks, heard);
        return tasks;
    }

    private static void Listen(BaseTaskVisualizationHandler tasks, List<string> heard)
    {
        tasks._initialized.Add(Ask);
        tasks._taskCompleted.Add(Ask);
        tasks._onActionVisualizationStart.Add(() => heard.Add("yes"));
        tasks._actionFail.Add(() => heard.Add("no"));
        tasks._taskQueueCompleted.Add(() => heard.Add("end"));

        // Both events hand over the task that is now to be solved; _taskCompleted thus brings the
        // next one, not the one just finished. Single demands that exactly one tint is right.
        void Ask(BaseGameplayData task) =>
            heard.Add($"{(Tint)task.GetVisualizationData<ChoiceGameplayData>()!.Right.SelectedIdentifiers.Single()}?");
    }

    private static SceneObject MakeBalloon()
    {
        var balloon = new SceneObject("Balloon", new TaskActionInvoker());
        balloon.AddReactions(
            right: [new WaiterAsync { _durationData = new DurationData { _duration = 1 } }],
            wrong: [new SequencedMoverAsync { _sequenceData = new SequenceData { _duration = 0.2f, _vector3values = [(1, 0), (0, 0)] } }]);
        return balloon;
    }

    /// <summary>The newest, as those of the task before stay until the frame ends.</summary>
    private static TaskActionInvoker Balloon(SceneObject sky, Tint tint) =>
        sky.Transform.Children.Last(balloon => balloon.SceneObject.Name == $"{tint}(copy)").Get<TaskActionInvoker>()!;

    /// <summary>Taps balloons by their tints, and lets as many seconds pass as the numbers say.</summary>
    private void Play(string steps)
    {
        foreach (var step in steps.Split(' '))
        {
            // Enum.TryParse accepts whole numbers as well, so without the check for a digit a step
            // like "2" would be taken for a tint instead of seconds.
            if (step == "again")
                _tasks._taskHandler.Initialize();
            else if (step == "cut")
                _tasks.KillCurrentProcess();
            else if (Enum.TryParse<Tint>(step, out var tint) && !char.IsDigit(step[0]))
                Balloon(_sky, tint).DoAction();
            else
                _host.Play(float.Parse(step, CultureInfo.InvariantCulture));
        }
    }

    private sealed class Broken : IVisualizationPlayer
    {
        public Task Play(CancellationToken cancellation) => throw new InvalidOperationException("torn");
    }
}
