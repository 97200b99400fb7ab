/*
 * Checks the actions that steer other actions: tunnels, groups, sequences, random choices,
 * conditions, timers, senders and messages. Each test describes a small net of actions as text,
 * such as "Start>2.Start", calls an entry and compares the words that reached 99, in their order.
 * Calls run through the net at once, and only timers need the host to play. Reading book.Heard
 * empties it, so each comparison begins afresh.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class FlowActionTests
{
    [Fact]
    public void Each_relation_is_followed_to_its_end_before_the_next()
    {
        // The first relation runs to its end, through 2 and on to 3, which gives "a on", before
        // "b" follows. The missing action 77 is passed over, and "start" isn't "Start", so "never"
        // stays out. Complete comes after all the Start relations, which puts "d" last.
        using var book = new TinyBook(Page(
            [],
            Action(1, "Tunnel", "Start>2.Start Start>99.b Complete>99.d start>99.never Start>77.Start Start>99.c"),
            Action(2, "Tunnel", "Start>99.a Complete>3.On"),
            Action(3, "Dispatcher", "Start>99.on")));
        book.Call("1.Start");
        Assert.Equal("a on b c d", book.Heard);
        book.Call("1.start 1.Nonsense");
        Assert.Equal("", book.Heard);
    }

    [Theory]
    [InlineData("Tunnel", "Start")]
    [InlineData("Sequence", "Step")]
    [InlineData("Random", "Random")]
    public void A_circle_of_actions_ends_and_the_next_frame_goes_on(string type, string exit)
    {
        using var book = new TinyBook(Page(
            [],
            Action(1, type, $"{exit}>2.Start", ("loop", true)),
            Action(2, "Counter", "Start>1.Start")));
        for (var frame = 1; frame <= 2; frame++)
        {
            // Clears the error of the round before, so that the second round has to report its
            // own.
            book.Host.Entries.Clear();
            book.Call("1.Start");
            Assert.Contains("Actions cycling detected", book.Host.Errors);
            // The circle is cut after the counter has gone up by 500. The limit holds for one
            // frame and begins anew with the next, so the second round adds another 500 and ends
            // at 1000.
            Assert.Equal(500 * frame, book.Get<CounterAction>(2).Value);
            book.Host.Frame();
        }
    }

    [Fact]
    public void An_action_that_fails_costs_only_its_own_part()
    {
        using var book = new TinyBook(Page(
            [],
            Action(1, "Tunnel", "Start>2.Start Start>99.next"),
            Action(2, "SendMessage", "", ("method", "boom"))));
        // The exception must stop only action 2; the next relation of action 1 still has to run.
        MessageReceivers.Register<Player>("boom", (_, _) => throw new InvalidOperationException());
        book.Call("1.Start");
        Assert.Equal("next", book.Heard);
    }

    [Fact]
    public void Only_a_group_starts_what_it_holds()
    {
        using var book = new TinyBook(Page(
            [],
            Action(1, "Group", "", ("actions", Inner("99.group"))),
            Action(2, "Tunnel", "", ("actions", Inner("99.tunnel"))),
            Action(3, "Nonsense", "", ("autostart", true))));
        Assert.Equal("group", book.Heard);

        // Adds a plain string to the list as well, so loading must pass over an entry that isn't a
        // record.
        static List<object?> Inner(string heard) => [Action(0, "Tunnel", $"Start>{heard}", ("autostart", true)), "no record"];
    }

    [Theory]
    [InlineData(false, "1 2 3  ")]
    [InlineData(true, "1 2 3 1 2")]
    public void A_sequence_takes_its_steps_in_turn(bool loops, string expected)
    {
        // The order of the relations sets the steps, not the names of the exits. Without a loop,
        // the starts after the third fire nothing, which leaves the two empty places at the end of
        // "1 2 3  ".
        using var book = new TinyBook(Page([], Action(1, "Sequence", "a>99.1 b>99.2 c>99.3", ("loop", loops))));
        Assert.Equal(expected, string.Join(' ', Starts(book, 5)));
        book.Get<BaseAction>(1).ResetAction();
        Assert.Equal("1", Starts(book, 1).Single());
    }

    [Fact]
    public void A_unique_choice_takes_all_before_it_takes_one_again()
    {
        using var book = new TinyBook(Page(
            [],
            Action(1, "Random", "Random>99.a Random>99.b Start>99.! Random>99.c Random>99.d", ("unique", true))));
        var rounds = Enumerable.Range(0, 20).Select(_ => Starts(book, 4).ToArray()).ToArray();
        // Start fires at each call, wherever it stands among the relations, and exactly one Random
        // relation follows it. Sorted, each round of four therefore holds all four choices once.
        Assert.All(rounds, round => Assert.Equal(["! a", "! b", "! c", "! d"], round.Order()));
        // The choice that comes last is the same in all rounds; only the three before it change
        // their order.
        Assert.Single(rounds.Select(round => round[3]).Distinct());
        // Three choices have six orders. If these are equally likely, the chance of seeing no more
        // than two in 20 rounds is about 4 in a billion.
        Assert.True(rounds.Select(round => string.Concat(round)).Distinct().Count() > 2);
    }

    /// <summary>
    /// In the counter cases the first 2 is the id of the counter action and the second number is
    /// the value to compare. Places may differ a little: 1.45 passes for 1.5, but 1.3 doesn't. The
    /// rotation is compared in radians although the page gives degrees, and a scale of 7 in depth
    /// passes for 1. Nodes 5 and 6 are 3 and 4 units apart along the axes, so their distance is 5.
    /// </summary>
    [Theory]
    [InlineData("counter", 2, "int_value", 2, "Equal")]
    [InlineData("counter", 2, "int_value", 3, "Not_Equal Less")]
    [InlineData("property", "localPositionX", "float_value", 1.5f, "Equal")]
    [InlineData("property", "worldPositionY", "float_value", 1f, "Not_Equal Greater")]
    [InlineData("property", "distance", "float_value", 5f, "Equal")]
    [InlineData("property", "position", "vector_value", "1.45 2 -3", "Equal")]
    [InlineData("property", "position", "vector_value", "1.3 2 -3", "Not_Equal")]
    [InlineData("property", "rotation", "vector_value", "0 0 3.1415927", "Equal")]
    [InlineData("property", "scale", "vector_value", "2 1 7", "Equal")]
    [InlineData("property", "visible", "", null, "Not_Equal")]
    [InlineData("property", "currentFrame", "", null, "")]
    [InlineData("property", "color", "", null, "")]
    public void A_condition_tells_how_a_counter_or_a_node_compares(string what, object? of, string key, object? value, string expected)
    {
        using var book = new TinyBook(Page(
            [
                Node(5, ("position", new Vector3(1.5f, 2, 3)), ("rotation", new Vector3(0, 0, 180)), ("scale", new Vector3(2, 1, 1))),
                Node(6, ("position", new Vector3(4.5f, 6, 3))),
            ],
            Action(1, "Condition", "Equal>99.Equal Not_Equal>99.Not_Equal Less>99.Less Greater>99.Greater",
                ("object", 5), ("object2", 6), (what, of), (key, value is string vector ? Vector(vector) : value)),
            Action(2, "Counter")));
        // Three starts and one decrement leave the counter at 2.
        book.Call("2.Start 2.Start 2.Start 2.Decrement");
        book.Call("1.Start");
        Assert.Equal(expected, book.Heard);
    }

    [Fact]
    public void A_timer_started_again_waits_anew_and_holds_while_its_scene_is_paused()
    {
        using var book = new TinyBook(Page([], Action(1, "Timer", "Start>99.start Complete>99.end", ("time", 2))));
        book.Call("1.Start");
        book.Host.Play(1);
        book.Call("1.Start");
        book.Host.Play(1.5f);
        // By now 2.5 s have passed since the first start, which would have ended, but only 1.5 s
        // since the second. Half a second remains, and it must still remain after the pause.
        Assert.Equal("start start", book.Heard);

        book.Player.CurrentScene!.IsPaused = true;
        book.Host.Play(3);
        Assert.Equal("", book.Heard);
        book.Player.CurrentScene.IsPaused = false;
        book.Host.Play(1);
        Assert.Equal("end", book.Heard);

        book.Call("1.Start 1.Stop");
        book.Host.Play(3);
        Assert.Equal("start", book.Heard);
    }

    [Fact]
    public void A_sender_reaches_the_dispatchers_that_are_switched_on()
    {
        using var book = new TinyBook(Page(
            [],
            Action(1, "Sender", "Start>99.sent", ("dispatchers", new[] { 2, 3, 1, 77 }), ("dispatcher", 4)),
            Action(2, "Dispatcher", "Out>99.2", ("autostart", true)),
            Action(3, "Dispatcher", "Out>99.3"),
            Action(4, "Dispatcher", "Out>99.4", ("autostart", true)),
            Action(5, "Sender", "", ("dispatcher", 4))));
        // Sender 1 uses its list and ignores its single dispatcher, so 4 is not heard from it. Of
        // the list, 2 is on, 3 is still off, 1 is no dispatcher and 77 doesn't exist: "sent 2".
        // Once 3 is on and 2 off, it gives "sent 3". Sender 5 has only the single one: "4".
        book.Call("1.In 3.Start 2.Off 1.Start 5.Start");
        Assert.Equal("sent 2 sent 3 4", book.Heard);
    }

    [Fact]
    public void A_scenario_makes_the_chosen_scenes_the_pages()
    {
        using var book = new TinyBook(
            Page([], Action(1, "Scenario", "", ("objects", new[] { 11, 13 }))),
            Numbered(11), Numbered(12), Numbered(13));
        // The three numbered scenes and the page with the action make four; the scenario leaves
        // just the two that it names, in its own order.
        Assert.Equal(4, book.Project.pages.Length);
        book.Call("1.Start");
        Assert.Equal([11, 13], book.Project.pages.Select(page => page.id));

        static Table Numbered(int id) => new() { ["id"] = id, ["type"] = "scene2d" };
    }

    [Fact]
    public void Messages_reach_only_registered_receivers()
    {
        using var book = new TinyBook(Page(
            [Node(5)],
            Action(1, "SendMessage", "Complete>99.done", ("method", "greet"), ("argument", "hello")),
            Action(2, "SendMessage", "Complete>99.done", ("object", 5), ("method", "Destroy"))));
        // "greet" is registered for the player, whereas "Destroy" is registered nowhere and must
        // leave the node alone. Both messages still report that they are done.
        MessageReceivers.Register<Player>("greet", (player, text) => player.SceneObject.Name = text);
        book.Call("1.Start 2.Start");
        Assert.Equal("hello", book.Player.SceneObject.Name);
        Assert.Equal("done done", book.Heard);
        Assert.False(book.Get<Node>(5).SceneObject.IsGone);
    }

    /// <summary>
    /// Runs lazily: each start happens only when its result is asked for, so callers have to go
    /// through the whole sequence, and going through it twice would start the action anew.
    /// </summary>
    private static IEnumerable<string> Starts(TinyBook book, int count)
    {
        for (var i = 0; i < count; i++)
        {
            book.Call("1.Start");
            yield return book.Heard;
        }
    }
}
