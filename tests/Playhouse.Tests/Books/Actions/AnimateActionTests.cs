/*
 * Checks which frames an "Animate" action shows on a node of six frames, and which exits it fires.
 * Open turns a line of words into the action's settings and builds a one-page book. The tests then
 * either start the action once and let Watch write down the frames as time passes, or start it
 * again and again and read the frame after each start. Frames count from 1 in the settings and the
 * expected text but from 0 in CurrentFrame, hence the + 1 throughout.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class AnimateActionTests
{
    /// <summary>
    /// Leads each exit to a word that turns up in book.Heard, so a test can compare both which
    /// exits fired and in what order.
    /// </summary>
    private const string AllExits = "Start>99.start Complete>99.end Stop>99.stop";

    /// <summary>
    /// Ranges may run backwards, and pingpong comes back to where it began: 2 3 4 3 2. An end
    /// beyond the last frame stops at 6, and without a range all six are shown before the first one
    /// returns.
    /// </summary>
    [Theory]
    [InlineData("from 2 to 5", "2345")]
    [InlineData("from 5 to 2", "5432")]
    [InlineData("from 2 to 4 pingpong", "23432")]
    [InlineData("", "1234561")]
    [InlineData("from 3 to 3", "3")]
    [InlineData("from 5 to 99", "56")]
    public void Each_frame_of_the_range_is_shown_in_turn(string settings, string expected)
    {
        using var book = Open(settings, time: 0.1f);
        book.Call("1.Start");
        Assert.Equal(expected, Watch(book, seconds: 1.5f));
        Assert.Equal("start end", book.Heard);
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped()
    {
        using var book = Open("from 2 to 3 loop", time: 0.1f);
        book.Call("1.Start");
        Assert.StartsWith("2323232", Watch(book, seconds: 1.5f));
        book.Call("1.Stop");
        // Watch notes the current frame before it plays any, so a lone "1" means that Stop went
        // back to the first frame at once and that nothing moved afterwards.
        Assert.Equal("1", Watch(book, seconds: 1));
        Assert.Equal("start stop", book.Heard);
    }

    [Fact]
    public void A_loop_that_takes_no_time_is_refused()
    {
        using var book = Open("from 3 to 3 loop interval 0", time: 1);
        book.Call("1.Start");
        Assert.Equal(["Invalid timing for animate action"], book.Host.Errors);
    }

    /// <summary>
    /// The page already shows frame 1, so a range from 1 goes to 2 at the first start, while a
    /// range from 2 or 6 begins with its own first frame. At the end of the range a loop goes
    /// round, and anything else stays where it is.
    /// </summary>
    [Theory]
    [InlineData("from 1 to 3 pingpong", "2321111")]
    [InlineData("from 1 to 3 pingpong loop", "2321232")]
    [InlineData("from 1 to 3 loop", "2312312")]
    [InlineData("from 6 to 5 loop", "6565656")]
    [InlineData("from 2 to 3", "2333333")]
    [InlineData("", "2345666")]
    public void Steps_go_one_frame_at_a_start(string settings, string expected)
    {
        using var book = Open($"sequence {settings}", time: 1);
        var shown = "";
        for (var i = 0; i < expected.Length; i++)
        {
            book.Call("1.Start");
            shown += Frames(book).CurrentFrame + 1;
        }
        Assert.Equal(expected, shown);
    }

    /// <summary>
    /// If the three frames are equally likely, the chance that 50 starts miss one of them is about
    /// 5 in a billion. The range is given backwards to show that its order doesn't matter here.
    /// </summary>
    [Fact]
    public void Chance_keeps_within_the_range()
    {
        using var book = Open("random from 4 to 2", time: 1);
        var shown = new HashSet<int>();
        for (var i = 0; i < 50; i++)
        {
            book.Call("1.Start");
            shown.Add(Frames(book).CurrentFrame + 1);
        }
        Assert.Equal([2, 3, 4], shown.Order());
    }

    private static TinyBook Open(string settings, float time)
    {
        var frames = Enumerable.Repeat(0, 6).Select(_ => (object?)new Table
        {
            ["materials"] = new List<object?> { new Table { ["key"] = "picture" } },
            ["vertices"] = new[] { Vector3.Zero, Vector3.Right, Vector3.Up },
            ["indices"] = new List<object?> { new[] { 0, 1, 2 } },
        });
        var action = Action(1, "Animate", AllExits, ("object", 5), ("time", time));
        // A word becomes a switch, and a number replaces the value of the word before it: "from 2
        // loop" first sets from to true, then from to 2, then loop to true. The text therefore
        // must not begin with a number.
        foreach (var (at, word) in settings.Split(' ').Index())
            if (!int.TryParse(word, out var number))
                action[word] = true;
            else
                action[settings.Split(' ')[at - 1]] = number;
        return new TinyBook(Page(
            [Node(5, ("components", new Table { ["frame_animation"] = new Table { ["frames"] = frames.ToList() } }))],
            action));
    }

    /// <summary>The frames in the order in which they were seen.</summary>
    private static string Watch(TinyBook book, float seconds)
    {
        // Only changes are added, so a frame that stays for several ticks is written once.
        // Comparing the end of the text works because each frame number has a single digit.
        var seen = $"{Frames(book).CurrentFrame + 1}";
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            book.Host.Frame();
            var now = $"{Frames(book).CurrentFrame + 1}";
            if (!seen.EndsWith(now))
                seen += now;
        }
        return seen;
    }

    private static FrameAnimationComponent Frames(TinyBook book) => book.Get<Node>(5).frameAnimationComponent!;
}
