/*
 * Checks the rules of TaskHandler without balloons or reactions: which answer meets a purpose,
 * when a task is done, which task follows and who is told. Observer stands between test and
 * handler: a task sets its action there, and Answer calls it with numbers. AddHandler writes the
 * handler's events into _heard, and the tests compare that list as one line. No frame is played,
 * so each step has to happen within the call that causes it.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class TaskRuleTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly Observer _observer = new();

    public void Dispose() => _host.Dispose();

    /// <summary>Purposes are met by an answer of their own number; an answer in brackets is wrong, and "!" ends the task.</summary>
    [Theory]
    [InlineData(typeof(DefaultPurposeOrderModifier), "1 2", "1 (3) 1 !")]
    [InlineData(typeof(SequencedPurposeOrderModifier), "1 2", "(2) 1 (1) 2 !")]
    [InlineData(typeof(AnyCompletedPurposeOrderModifier), "1 2 3", "(4) 2 !")]
    [InlineData(typeof(RepeatableSequencedPurposeOrderModifier), "1 2", "1 2 1 (1) 2 1 2")]
    [InlineData(typeof(RepeatableSequencedPurposeOrderModifier), "1 2 3", "1 2 3 1 2 3 !", 3)]
    [InlineData(typeof(RepeatableSequencedPurposeOrderModifier), "1 2 3", "1 2 3 1 2 3 1 2 3 !", 6)]
    [InlineData(typeof(RepeatableSequencedPurposeOrderModifier), "1", "1 1 1 1 !", 3)]
    [InlineData(typeof(DynamicPurposeOrderModifier), "1 2", "(1) 35 (53) (3) 35 !")]
    [InlineData(typeof(DefaultPurposeOrderModifier), "", "(1) (0)")]
    [InlineData(typeof(DynamicPurposeOrderModifier), "", "(35)")]
    public void Its_order_decides_what_counts_and_when_a_task_is_done(Type order, string purposes, string answers, int repeats = -1)
    {
        // The default order counts right answers, so 1 given twice finishes "1 2" although 2 was
        // not met. The repeat count adds single answers to the purposes, not rounds: 3 + 3 = 6, 3
        // + 6 = 9 and 1 + 3 = 4, while -1 goes on without end. The dynamic order replaces what is
        // expected by 3 and 5 in that order, and the purposes just say how often. With no purposes
        // an answer is wrong and the task stays open.
        var modifier = (IPurposeOrderModifier)Activator.CreateInstance(order)!;
        (modifier as RepeatableSequencedPurposeOrderModifier)?.SetRepeatCount(repeats);
        (modifier as DynamicPurposeOrderModifier)?.SetValue(new Identifier(3, 5));
        var task = MakeTask("task", purposes);
        task.TaskActionPurposeCollection._purposeOrderModifier = modifier;
        AddHandler(task, MakeTask("next", "9"));

        // The second time shows that nothing is left of the first.
        for (var time = 0; time < 2; time++)
        {
            var verdicts = new List<string>();
            // Initialize adds its own entry to _heard, which is cleared so that the first entry
            // after an answer is its verdict.
            _host.Root.Get<TaskHandler>()!.Initialize();
            _heard.Clear();
            // Brackets and "!" are expectations and not input. They are stripped here, and the
            // loop writes them anew from what was heard, so that both strings can be compared.
            foreach (var answer in answers.Split(' ').Select(answer => answer.Trim('(', ')')).Where(answer => answer != "!"))
            {
                _observer.Answer([.. answer.Select(digit => digit - '0')]);
                verdicts.Add(_heard[0] == "done" ? answer : $"({answer})");
                if (_heard.Contains("completed next"))
                    verdicts.Add("!");
                _heard.Clear();
            }
            Assert.Equal(answers, string.Join(' ', verdicts));
        }
    }

    [Fact]
    public void Each_step_is_told_on_the_channel_and_then_by_the_handler()
    {
        var handler = AddHandler(MakeTask("A", "1"), MakeTask("B", "1"));
        var channel = Bus.GetChannel<TBGChannel>();
        channel.GetSignal<TBGChannel.TaskActionInitialized>().AddListener(task => _heard.Add($"/initialized {task.Name}"));
        channel.GetSignal<TBGChannel.TaskActionDone>().AddListener(_ => _heard.Add("/done"));
        channel.GetSignal<TBGChannel.TaskActionFail>().AddListener(_ => _heard.Add("/fail"));
        channel.GetSignal<TBGChannel.TaskActionCompleted>().AddListener(task => _heard.Add($"/completed {task.Name}"));
        channel.GetSignal<TBGChannel.TaskActionQueueCompleted>().AddListener(() => _heard.Add("/end"));

        handler.Initialize();
        // The 1 finishes A, the 2 is wrong, the next 1 finishes B and with it the queue, and the
        // last 1 comes after the end and must stay unheard.
        foreach (var answer in (int[])[1, 2, 1, 1])
            _observer.Answer(answer);

        Assert.Equal(
            "/initialized A initialized A /done done /completed B completed B /fail fail /done done /end end", string.Join(' ', _heard));
    }

    [Theory]
    [InlineData("-B C", "initialized C end")]
    [InlineData("A+ B C A+", "initialized B completed A completed C completed A end")]
    [InlineData("-A -B", "end")]
    [InlineData("", "end")]
    public void Refused_tasks_are_asked_again_whenever_one_ends(string tasks, string heard)
    {
        // "-" is never permitted, "+" only after the first answer.
        var answers = 0;
        var handler = AddHandler([.. tasks.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name =>
        {
            var task = MakeTask(name.Trim('-', '+'), "1");
            task._taskObtainCondition = new Condition(() => !name.StartsWith('-') && (!name.EndsWith('+') || answers > 0));
            return task;
        })]);
        handler.Initialize();
        // The count goes up before the answer is given, so a task with "+" is permitted from the
        // first answer on. In the second row B begins, as A is refused; then the search starts
        // from the front again and finds A before C.
        while (answers++ < 4)
            _observer.Answer(1);
        Assert.Equal(heard, string.Join(' ', _heard.Where(step => step != "done")));
    }

    [Fact]
    public void A_listener_can_begin_the_queue_anew()
    {
        var task = MakeTask("A", "1 2");
        task.TaskActionPurposeCollection._purposeOrderModifier = new SequencedPurposeOrderModifier();
        var handler = AddHandler(task);
        handler.Initialize();
        handler.ActionDone += _ => handler.Initialize();
        _observer.Answer(1);
        // The restart in the listener sets the task back to its first purpose. Had the progress
        // survived, 2 would be expected and this second 1 would fail.
        _observer.Answer(1);
        Assert.Equal("initialized A done initialized A done initialized A", string.Join(' ', _heard));
    }

    [Fact]
    public void Begun_anew_while_it_begins_a_queue_hears_each_answer_once()
    {
        var (handler, restarts) = (AddHandler(MakeTask("A", "1 1")), 1);
        handler.TaskInitialized += _ =>
        {
            // The counter lets just the first event restart, or the calls would go on without end.
            // Two purposes keep the task open after one answer, so a doubled subscription would
            // show as a second "done".
            if (restarts-- > 0)
                handler.Initialize();
        };
        handler.Initialize();
        _observer.Answer(1);
        Assert.Equal("initialized A initialized A done", string.Join(' ', _heard));
    }

    [Fact]
    public void A_queue_that_goes_with_an_answer_begins_no_other_task()
    {
        var handler = AddHandler(MakeTask("A", "1"), MakeTask("B", "1"));
        // The handler goes while its own event is running, and nothing may follow "done", neither
        // "completed B" nor "end".
        handler.ActionDone += _ => handler.DestroyComponentNow();
        handler.Initialize();
        _observer.Answer(1);
        Assert.Equal("initialized A done", string.Join(' ', _heard));
    }

    [Fact]
    public void The_global_handler_begins_and_forwards_only_the_room_that_was_set_last()
    {
        var (first, second) = (AddHandler(MakeTask("A", "1")), AddHandler(MakeTask("B", "1")));
        var condition = new DefaultTaskObtainCondition { _isPermitted = false };
        var global = _host.Root.Add(new GlobalTaskHandler { _taskObtainCondition = condition });
        global._initialized.Add(() => _heard.Add("begun"));
        global._actionDone.Add(_ => _heard.Add("forwarded"));
        var setter = _host.Root.Add(new LocalGameplaySetter { _globalTaskHandler = global });

        global.BeginTask();
        foreach (var room in (TaskHandler[])[first, second])
            setter.Set(_host.Root.Add("Room", new LocalGameplayProvider { _taskHandler = room }));
        // An object without a provider leaves the second room in place. The next BeginTask is
        // refused by the condition and therefore tells nothing.
        setter.Set(_host.Root.Add("No room"));
        global.BeginTask();
        condition._isPermitted = true;
        global.BeginTask();
        _observer.Answer(1);
        global.Enabled = false;
        // After being disabled and enabled the handler still begins room B, but its "forwarded" is
        // missing from the second half of the expected line.
        global.Enabled = true;
        global.BeginTask();
        _observer.Answer(1);

        Assert.Equal("initialized B begun done forwarded end initialized B begun done end", string.Join(' ', _heard));
    }

    [Fact]
    public void Kinds_of_things_are_identified_by_their_names()
    {
        var colors = new ObjectIdentifierData { _typeObjectClass = "Colors", _objectTypes = ["red", "yellow", "blue"] };
        var chosen = colors.Identify("blue", "red");

        Assert.True(chosen.Compare(colors.Identify("red").SelectedIdentifiers));
        Assert.False(chosen.Compare(colors.Identify("yellow").SelectedIdentifiers));
        // Each name has the bit of its place in the list: red is 1, yellow 2 and blue 4, so blue
        // and red make 0b101. One common bit is enough for Compare.
        Assert.Equal((0b101, "red"), (chosen.SelectedId, chosen.GetSelectedObjectType(1)));
        Assert.Contains("red, yellow, blue", Assert.Throws<ArgumentException>(() => colors.Identify("pink")).Message);
    }

    [Fact]
    public void Identifiers_compare_by_any_common_number()
    {
        var comparer = new ObjectIdentifierComparer();
        var (x, y) = (new Identifier(1, 2), new Identifier(2, 9));
        Assert.Equal(17442, comparer.GetHashCode(x));
        // One shared number makes two identifiers equal, so equality does not carry over: x equals
        // y by 2 and y equals 9, yet x does not equal 9. An empty identifier shares nothing with
        // x.
        Assert.True(comparer.Equals(x, y) && comparer.Equals(null, null) && comparer.Equals(y, 9));
        Assert.False(comparer.Equals(x, null) || comparer.Equals(x, new Identifier()) || comparer.Equals(x, 9));
    }

    /// <summary>
    /// RemoveEmptyEntries turns an empty text into a task with no purposes; without it int.Parse
    /// would throw.
    /// </summary>
    private static BaseTaskData MakeTask(string name, string purposes) => new(new BaseGameplayData { Name = name },
        purposes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(number => new MatchByIdentifiers(int.Parse(number))));

    /// <summary>
    /// The recorders are attached before a test adds its own listeners, so "done" is written before
    /// a listener restarts or destroys the handler. Handlers made here share one observer, which
    /// passes answers to the action set last.
    /// </summary>
    private TaskHandler AddHandler(params BaseTaskData[] tasks)
    {
        var handler = _host.Root.Add(new TaskHandler { _taskDataCollection = new TaskDataCollection(tasks), _actionsObserver = _observer });
        handler.TaskInitialized += task => _heard.Add($"initialized {task.Name}");
        handler.TaskCompleted += task => _heard.Add($"completed {task.Name}");
        handler.ActionDone += _ => _heard.Add("done");
        handler.ActionFail += _ => _heard.Add("fail");
        handler.TaskQueueCompleted += () => _heard.Add("end");
        return handler;
    }

    private sealed class Observer : IActionsObserver
    {
        /// <summary>
        /// Null until a task begins, and answers are dropped until then.
        /// </summary>
        private ITaskAction? _action;

        public void SetAction(ITaskAction action) => _action = action;

        public void Answer(params int[] identifiers) => _action?.DoAction(new Identifier(identifiers));
    }

    /// <summary>
    /// The function is called at each question, so a condition can change its answer while the
    /// queue runs.
    /// </summary>
    private sealed class Condition(Func<bool> isPermitted) : IFilterBehaviour
    {
        public bool IsPermitted() => isPermitted();
    }
}
