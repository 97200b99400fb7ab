/*
 * Checks the actions that change nodes over time: Transform, HideShow and Glow, with TweenRotate
 * and the reading of eases beside them. A test builds a small book with Moving or Fading, or by
 * hand, calls action 1, plays the host for some seconds and compares the nodes with what was
 * heard. Books are held by using in the tests themselves, so no state is shared between them.
 * Reading Heard empties it, which the tests with several visits rely on.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class MotionActionTests
{
    /// <summary>
    /// Sends the exits to 99, which writes down their names, so that Heard shows them in the order
    /// they came.
    /// </summary>
    private const string AllExits = "Start>99.start Complete>99.end Repeat>99.repeat Reverse>99.reverse Stop>99.stop";

    /// <summary>
    /// The book gives rotations in radians and the node holds degrees: 1.5707964 is 90, which added
    /// to the 30 at the start makes 120. Whole turns are kept, so 12.566371 ends at 720 and not at
    /// 0. An offset of 1 from x 3 gives 4.
    /// </summary>
    [Theory]
    [InlineData("position", "1 2 0", false, "1 2 0")]
    [InlineData("position", "1 2 0", true, "4 2 0")]
    [InlineData("rotation", "0 0 1.5707964", true, "0 0 120")]
    [InlineData("rotation", "0 0 12.566371", false, "0 0 720")]
    [InlineData("scale", "2 2 1", false, "2 2 1")]
    public void A_transform_ends_where_the_book_says(string type, string target, bool isOffset, string expected)
    {
        using var book = Moving(type, target, ("is_offset", isOffset), ("ease_type", "easeOut"));
        // The second Start comes while the first still runs and must not be heard or begin anew.
        book.Call("1.Start 1.Start");
        book.Host.Play(1.1f);
        Assert.Equal("start end", book.Heard);
        AssertClose(Vector(expected), Read(book.Get<Node>(5), type));
    }

    /// <summary>
    /// One way takes a second. In 2.6 seconds a loop repeats twice, while a ping-pong turns at 1
    /// and ends at 2, back home. Stop is heard even after that end.
    /// </summary>
    [Theory]
    [InlineData("loop", false, 2.6f, "start repeat repeat stop")]
    [InlineData("ping_pong", true, 2.6f, "start reverse end stop")]
    [InlineData("reset_on_stop", true, 0.5f, "start stop")]
    [InlineData("nothing", false, 0.5f, "start stop")]
    public void A_transform_tells_of_its_turns_and_stays_or_goes_home_when_stopped(string key, bool isHome, float seconds, string expected)
    {
        using var book = Moving("position", "-3 0 0", (key, true));
        book.Call("1.Start");
        book.Host.Play(seconds);
        book.Call("1.Stop");
        var place = book.Get<Node>(5).Transform.LocalPosition;
        // Plays on after the stop to show that nothing moves the node any more. Home is x 3, where
        // Moving puts it.
        book.Host.Play(2);
        Assert.Equal(place, book.Get<Node>(5).Transform.LocalPosition);
        Assert.Equal(isHome, place.X == 3);
        Assert.Equal(expected, book.Heard);
    }

    [Fact]
    public void Things_that_move_for_ever_make_no_garbage()
    {
        var moves = new[] { "position", "rotation", "scale" }.Select((type, i) => Action(i + 1, "Transform", "",
            ("transform_type", type), ("target_vector", new Vector3(1, 2, 0)), ("objects", Ids("5 6")), ("time", 0.2f),
            ("loop", true), ("ping_pong", true), ("autostart", true)));
        using var book = new TinyBook(Page([Square(5), Square(6)], [.. moves]));
        // The first second isn't measured, so what is made once at the beginning doesn't count as
        // garbage.
        book.Host.Play(1);
        Assert.Equal(0, Garbage.Of(() => book.Host.Play(1)));

        static Table Square(int id) => Node(id, ("components", new Table { ["mesh"] = new Table { ["width"] = 4f, ["height"] = 4f } }));
    }

    /// <summary>
    /// The curve needs both a type and a known function. If either is missing or the function is
    /// unknown, the ease is linear, as it is for easeNone and Power0.
    /// </summary>
    [Theory]
    [InlineData("easeOut", "Power1", "easeOutQuad")]
    [InlineData("easeInOut", "Sine", "easeInOutSine")]
    [InlineData("easeNone", "Power3", "linear")]
    [InlineData("easeIn", "Power0", "linear")]
    [InlineData("easeIn", null, "linear")]
    [InlineData(null, "Power9", "linear")]
    public void An_ease_is_even_unless_the_book_names_one(string? type, string? function, string expected) =>
        Assert.Equal(expected, new Table { ["ease_type"] = type, ["ease_function"] = function }.GetEase().ToString());

    /// <summary>
    /// From 10 to 350 is only 20 degrees backwards, so the node ends at -10 and not at 350. Exactly
    /// half a turn goes upwards.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 10)]
    [InlineData(10, 350, -10)]
    [InlineData(0, 180, 180)]
    public void Elements_turn_the_shorter_way(float from, float to, float expected)
    {
        using var book = new TinyBook(Page([Node(5)]));
        var node = book.Get<Node>(5);
        TweenRotate.Rotate(node, 1).From(0, 0, from).To(0, 0, to).Start();
        book.Host.Play(1.1f);
        Assert.Equal(expected, node.localRotation.Z);
    }

    /// <summary>
    /// Node 5 begins shown and node 6 hidden, so hideAndShow swaps them. Without nodes the action
    /// still keeps its time: with 0 it ends, but with 1 second it hasn't ended after 0.7.
    /// </summary>
    [Theory]
    [InlineData("hide", 0.5f, "5 6", "start end", "hidden hidden")]
    [InlineData("show", 0.5f, "5 6", "start end", "shown shown")]
    [InlineData("hideAndShow", 0f, "5 6", "start end", "hidden shown")]
    [InlineData("hide", 0f, "", "start end", "shown hidden")]
    [InlineData("hide", 1f, "", "start", "shown hidden")]
    public void A_fade_completes_once_for_all_its_nodes(string type, float time, string nodes, string heard, string expected)
    {
        using var book = Fading(("action_type", type), ("time", time), ("objects", Ids(nodes)));
        book.Call("1.Start");
        book.Host.Play(0.7f);
        Assert.Equal(heard, book.Heard);
        Assert.Equal(expected, States(book));
    }

    [Theory]
    [InlineData("hide", "hidden hidden")]
    [InlineData("hideAndShow", "hidden shown")]
    public void What_a_page_hides_as_it_begins_is_never_seen_there(string type, string expected)
    {
        using var book = Fading(("action_type", type), ("autostart", true), ("objects", Ids("5 6")));
        // The second visit must go like the first, although the first one left the nodes changed.
        for (var visit = 0; visit < 2; visit++)
        {
            // Checked before any time is played, since the node must be hidden in the very first
            // picture.
            Assert.False(book.Get<Node>(5).Visible);
            book.Host.Play(0.1f);
            Assert.Equal("start end", book.Heard);
            Assert.Equal(expected, States(book));
            book.Call("1.Start");
            book.Host.Play(0.1f);
            Assert.Equal("start end", book.Heard);
            // Started again, hideAndShow swaps the nodes back, while hide finds nothing left to
            // change.
            Assert.Equal(type == "hide" ? expected : "shown hidden", States(book));
            book.Player.CurrentScene!.StopPlaying();
            book.Show(book.Player.CurrentScene);
        }
    }

    [Fact]
    public void A_hidden_node_is_shown_whatever_its_opacity()
    {
        using var book = Fading(("action_type", "hideAndShow"), ("objects", Ids("5")));
        // Only Visible is changed and Opacity is left alone, so the action has to go by Visible to
        // know that the node needs showing.
        book.Get<Node>(5).Visible = false;
        book.Call("1.Start");
        book.Host.Play(0.1f);
        Assert.Equal("shown hidden", States(book));
    }

    [Fact]
    public void A_stopped_fade_leaves_its_node_half_seen_and_a_finished_one_has_nothing_to_stop()
    {
        using var book = Fading(("action_type", "hide"), ("time", 1f), ("objects", Ids("5")));
        book.Call("1.Start");
        book.Host.Play(0.5f);
        // Only the first Stop has a fade to stop, so only one is heard. The node stays near the
        // half reached after 0.5 of 1 second.
        book.Call("1.Stop 1.Stop");
        Assert.Equal("start stop", book.Heard);
        Assert.InRange(book.Get<Node>(5).Opacity, 0.4f, 0.6f);
    }

    [Theory]
    [InlineData("loop", "start stop")]
    [InlineData("once", "start end stop")]
    public void A_glow_swells_and_is_out_when_it_ends_or_is_stopped(string key, string expected)
    {
        using var book = new TinyBook(Page(
            [Node(5, ("components", new Table { ["glow_mesh"] = new Table { ["width"] = 4f, ["height"] = 4f } }))],
            Action(1, "Glow", AllExits, ("object", 5), ("time", 1f), ("interval", 0.5f), ("size", new Vector2(2, 4)), (key, true))));
        var material = book.Get<Node>(5).meshComponent!.MaterialsClone.Single();
        book.Call("1.Start");
        book.Host.Play(0.5f);
        // Halfway through its second the size is halfway from 2 to 4.
        Assert.InRange(material.GetNumber("_Size"), 2.9f, 3.1f);
        book.Host.Play(1.5f);
        // After 2 seconds the single glow has ended and its size is 100, while the loop is still
        // between 2 and 4. A stop sets 100 as well.
        Assert.Equal(key == "loop", material.GetNumber("_Size") < 4);
        book.Call("1.Stop");
        Assert.Equal(100, material.GetNumber("_Size"));
        Assert.Equal(expected, book.Heard);
    }

    /// <summary>
    /// Node 5 begins at x 3, turned by 30 degrees. Id 77 names no node on the page, and the action
    /// has to pass over it.
    /// </summary>
    private static TinyBook Moving(string type, string target, params (string, object?)[] settings) => new(Page(
        [Node(5, ("position", new Vector3(3, 0, 0)), ("rotation", new Vector3(0, 0, 30)))],
        Action(1, "Transform", AllExits,
            [("transform_type", type), ("target_vector", Vector(target)), ("time", 1f), ("objects", Ids("5 77")), .. settings])));

    private static TinyBook Fading(params (string, object?)[] settings) =>
        new(Page([Node(5), Node(6, ("visible", false))], Action(1, "HideShow", AllExits, settings)));

    private static Vector3 Read(Node node, string type) => type switch
    {
        "position" => node.Transform.LocalPosition,
        "rotation" => node.localRotation,
        _ => node.Transform.Scale,
    };

    private static string States(TinyBook book) => $"{State(book.Get<Node>(5))} {State(book.Get<Node>(6))}";

    /// <summary>
    /// A node counts as shown or hidden only if Visible and Opacity agree. Anything between gives
    /// the raw values, so a failed check tells what it found.
    /// </summary>
    private static string State(Node node) => (node.Visible, node.Opacity) switch
    {
        (true, 1) => "shown",
        (false, 0) => "hidden",
        _ => $"{node.Visible} {node.Opacity}",
    };

    /// <summary>
    /// Splitting an empty text would give one empty piece, which int.Parse refuses, so that case is
    /// answered first.
    /// </summary>
    private static int[] Ids(string text) => text == "" ? [] : [.. text.Split(' ').Select(int.Parse)];

    private static void AssertClose(Vector3 expected, Vector3 actual) => Assert.InRange(Vector3.Distance(expected, actual), 0, 0.001f);
}
