/*
 * Puts parent gates through right, wrong and abandoned answers and checks what they let through. A
 * typical test opens screens with a ScreenRig, ends a gate with Leave, and then compares the rig's
 * Reports and Seen, so a case is decided by what was reported and which screens remain. Leave also
 * sends surplus taps and waits until gates can be used again, which lets one test go through
 * several gates in a row. The sums themselves are tested on ParentGateNumbers, without any screen.
 */
using Playhouse.Services;
using Playhouse.Shell;
using static Playhouse.Tests.Shell.ScreenRig;

namespace Playhouse.Tests.Shell;

public sealed class ParentGateTests
{
    [Fact]
    public void Answers_differ_and_one_is_right()
    {
        using var host = new TestHost();
        var numbers = new ParentGateNumbers();
        SortedSet<int> addends = [], answers = [], places = [];
        // The sorted sets gather what all rounds produce and can then be compared with a range
        // item by item. The many rounds matter because each addend, answer and place must turn up
        // at least once.
        for (var i = 0; i < 300; i++)
        {
            var row = numbers.GenerateValues(10);
            Assert.Distinct(row);
            // A row that lacks the sum gives index -1, which is outside the expected places 0 to 9
            // and fails the test.
            places.Add(Array.IndexOf(row, numbers.FirstNumber + numbers.SecondNumber));
            addends.UnionWith([numbers.FirstNumber, numbers.SecondNumber]);
            answers.UnionWith(row);
        }
        Assert.Equal(Enumerable.Range(1, 8), addends);
        Assert.Equal(Enumerable.Range(1, 18), answers);
        Assert.Equal(Enumerable.Range(0, 10), places);
        // Answers lie between 1 and 18, so a row of 19 different ones cannot be filled.
        Assert.Throws<ArgumentException>(() => numbers.GenerateValues(19));
    }

    /// <summary>
    /// A look is the pair of colour and sprite, so one set serves both the tint and the sprite
    /// modes. In the sprite modes there are three pictures to choose from, two for answers and one
    /// for the right answer. A random mode must have given the right answer three looks after 30
    /// showings, the others just one.
    /// </summary>
    [Theory]
    [InlineData(ParentGateButtonsColorMode.RightAnswerColorTint, 1)]
    [InlineData(ParentGateButtonsColorMode.RightAnswerSpriteChange, 1)]
    [InlineData(ParentGateButtonsColorMode.RandomColorTint, 3)]
    [InlineData(ParentGateButtonsColorMode.RandomSpriteChange, 3)]
    public void Only_in_random_modes_the_right_answer_can_have_any_look(ParentGateButtonsColorMode mode, int looks)
    {
        using var rig = new ScreenRig();
        var gate = rig.Gate(ScreenIds.ParentGate);
        gate._buttonsColorMode = mode;
        gate._answerSprites = [new Sprite(new Bitmap(1, 1)), new Sprite(new Bitmap(1, 1))];
        gate._rightAnswerSprite = new Sprite(new Bitmap(1, 1));
        HashSet<(Color, Sprite?)> seen = [];
        for (var i = 0; i < 30; i++)
        {
            // The gate is switched off at the end of each round, so this starts a new showing and
            // not a continued one.
            gate.SceneObject.Active = true;
            var row = gate._view._answerImages.Select(image => (image.Color, image.Sprite)).ToArray();
            Assert.Distinct(row);
            seen.Add(row[Array.IndexOf(gate._view._answerTexts, RightAnswer(gate))]);
            gate.SceneObject.Active = false;
        }
        Assert.Equal(looks, seen.Count);
    }

    /// <summary>
    /// Guarded waits behind the gate, and "First ParentGate" is on screen until the gate ends. A
    /// right answer lets Guarded follow; a wrong one or closing drops it and leaves First, and
    /// hiding everything leaves nothing.
    /// </summary>
    [Theory]
    [InlineData("right", "passed", "First Guarded")]
    [InlineData("wrong", "failed", "First")]
    [InlineData("close", "closed", "First")]
    [InlineData("back", "closed", "First")]
    [InlineData("all", "closed", "")]
    public void A_gate_reports_once_and_leaves_nothing_waiting(string how, string report, string seen)
    {
        using var rig = new ScreenRig();
        rig.Open(First, Guarded);
        Assert.Equal("First ParentGate", rig.Seen);
        Leave(rig, ScreenIds.ParentGate, how);
        Assert.Equal([report], rig.Reports);
        Assert.Equal(seen, rig.Seen);

        // A gate opened for its own sake is now passed. If the earlier request for Guarded had
        // been kept, that screen would appear here.
        Signals.Get<HideAllScreensSignal>().Dispatch();
        rig.Open(ScreenIds.ParentGate);
        Leave(rig, ScreenIds.ParentGate, "right");
        Assert.Equal(("", false), (rig.Seen, UIController.Instance!.HasActiveScreens));
    }

    /// <summary>
    /// Two gates are open at once: the lower one holds Guarded back, the star gate lies on top.
    /// Ending the upper one must leave the lower one's waiting screen alone. A null variant means
    /// that no event is sent, which is the case after a wrong answer.
    /// </summary>
    [Theory]
    [InlineData("right", "true")]
    [InlineData("wrong", null)]
    [InlineData("close", "close")]
    [InlineData("back", "close")]
    public void A_rate_gate_tells_how_it_ended_and_spares_the_gate_below(string how, string? variant)
    {
        using var rig = new ScreenRig();
        var sender = new Sender();
        rig.Host.Root.Add(new SceneObject("Analytics", sender, new AnalyticCompositor()));
        rig.Open(ScreenIds.RateGate, Guarded);
        rig.Open(ScreenIds.StarRateGate);
        Leave(rig, ScreenIds.StarRateGate, how);
        Assert.Single(rig.Reports);
        Assert.Equal("RateGate ParentGate", rig.Seen);

        Leave(rig, ScreenIds.ParentGate, "right");
        Assert.Equal("RateGate Guarded", rig.Seen);
        Assert.Equal(variant == null ? [] : [$"rate_popup_with_gate {variant} tap_star 0"], sender.Events);
    }

    [Fact]
    public void A_patient_gate_asks_again_and_keeps_the_screen_waiting()
    {
        using var rig = new ScreenRig();
        var gate = rig.Gate(ScreenIds.ParentGate);
        gate._mayUpdateOnFail = true;
        rig.Open(Guarded);
        // The right answer comes directly after the wrong one and must not count, since the gate
        // takes answers again only after the wait. The second round does the same with a label
        // that is no answer at all, so just two failures are counted.
        gate.CheckAnswer(WrongAnswer(gate));
        gate.CheckAnswer(RightAnswer(gate));
        rig.WaitForGates();
        gate.CheckAnswer(WrongAnswer(gate));
        gate.CheckAnswer(gate._view._questionText);
        rig.WaitForGates();
        Assert.Equal(2, gate.FailTriesCount);
        Leave(rig, ScreenIds.ParentGate, "right");
        Assert.Equal(["failed", "failed", "passed"], rig.Reports);
        Assert.Equal("Guarded", rig.Seen);
        // A new opening starts counting failures from zero.
        rig.Open(ScreenIds.ParentGate);
        Assert.Equal(0, gate.FailTriesCount);
    }

    /// <summary>
    /// The right answer leaves the gate fading out, and the request for Guarded arrives in that
    /// moment. The label texts must differ from before, and answering the new sum must bring up
    /// Guarded, so the gate may not stay locked by its first answer.
    /// </summary>
    [Fact]
    public void Asked_for_while_it_fades_a_gate_has_a_new_sum_that_can_be_answered()
    {
        using var rig = new ScreenRig();
        var gate = rig.Gate(ScreenIds.ParentGate);
        rig.Open(ScreenIds.ParentGate);
        var tried = Texts();
        gate.CheckAnswer(RightAnswer(gate));
        rig.Open(Guarded);
        Assert.NotEqual(tried, Texts());
        Leave(rig, ScreenIds.ParentGate, "right");
        Assert.Equal("Guarded", rig.Seen);

        string[] Texts() => [.. gate.SceneObject.GetAllBelow<Label>().Select(label => label.Text)];
    }

    [Theory]
    [InlineData("right", "passed")]
    [InlineData("wrong", "not passed")]
    [InlineData("close", "not passed")]
    [InlineData("back", "not passed")]
    public void Whoever_asked_for_a_gate_hears_once_how_it_went(string how, string told)
    {
        using var rig = new ScreenRig();
        List<string> heard = [];
        var passing = rig.Host.Root.Add(new ParentalGatePassing());
        passing._passed.Add(() => heard.Add("passed"));
        passing._notPassed.Add(() => heard.Add("not passed"));
        // Two requests before the gate is answered still lead to a single call.
        passing.BeginPassing();
        passing.BeginPassing();
        rig.Settle();
        Leave(rig, ScreenIds.ParentGate, how);
        // This opening does not come from the component, so its outcome must not be heard.
        rig.Open(ScreenIds.ParentGate);
        Leave(rig, ScreenIds.ParentGate, how);
        Assert.Equal([told], heard);

        passing.BeginPassing();
        rig.Settle();
        // Switched off while its gate is open, the component must stay silent about the result.
        passing.Enabled = false;
        Leave(rig, ScreenIds.ParentGate, how);
        Assert.Single(heard);
    }

    /// <summary>
    /// The rest doubles from 10 to 160 seconds and then stays there. Two seconds before its end a
    /// request through the component is refused, and neither Guarded nor the star gate brings up
    /// anything; after those two seconds the next Guess must find a gate again. That makes six
    /// refusals, one for each round.
    /// </summary>
    [Fact]
    public void After_each_wrong_answer_all_gates_stay_shut_for_longer_until_one_is_right()
    {
        using var rig = new ScreenRig();
        var refused = 0;
        var passing = rig.Host.Root.Add(new ParentalGatePassing());
        passing._notPassed.Add(() => refused++);
        foreach (var rest in (float[])[10, 20, 40, 80, 160, 160])
        {
            Guess();
            rig.Host.Play(rest - 2);
            passing.BeginPassing();
            rig.Open(Guarded, ScreenIds.StarRateGate);
            Assert.Equal("", rig.Seen);
            rig.Host.Play(2);
        }
        Assert.Equal(6, refused);

        // A right answer sets the rest back to its start: after the next wrong one, 10 seconds are
        // enough, where 160 would otherwise apply.
        rig.Open(ScreenIds.ParentGate);
        Leave(rig, ScreenIds.ParentGate, "right");
        Guess();
        rig.Host.Play(10);
        Guess();

        void Guess()
        {
            rig.Open(Guarded);
            Assert.Equal("ParentGate", rig.Seen);
            var gate = rig.Gate(ScreenIds.ParentGate);
            gate.CheckAnswer(WrongAnswer(gate));
        }
    }

    /// <summary>A child's taps follow at once, and must change nothing.</summary>
    private static void Leave(ScreenRig rig, ScreenInternalID id, string how)
    {
        var gate = rig.Gate(id);
        Action leave = how switch
        {
            "right" => () => gate.CheckAnswer(RightAnswer(gate)),
            "wrong" => () => gate.CheckAnswer(WrongAnswer(gate)),
            "close" => () => rig.TapClose(id),
            "back" => rig.Back,
            _ => Signals.Get<HideAllScreensSignal>().Dispatch,
        };
        leave();
        // For a gate that was just left these are the surplus taps. The waits after them let the
        // screens come to rest and the gates reopen, so that the caller can open the next one.
        gate.CheckAnswer(RightAnswer(gate));
        rig.TapClose(id);
        rig.Settle();
        rig.WaitForGates();
    }

    private sealed class Sender : Component, ISender
    {
        public List<string> Events { get; } = [];

        public AnalyticsType TypeAnalytics => AnalyticsType.Doruz;

        public void InitComponent(AnalyticCompositor compositor) { }

        public void SendEvent(string eventName) => Events.Add(eventName);

        /// <summary>
        /// Joins the property values in their order, which gives lines such as
        /// "rate_popup_with_gate true tap_star 0".
        /// </summary>
        public void SendEvent(string eventName, EventProperties properties) =>
            Events.Add($"{eventName} {string.Join(' ', properties.Values)}");
    }
}
