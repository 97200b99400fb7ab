/*
 * Checks how screens stack, fade and close, mostly on a ScreenRig, whose bare screens run on a
 * host without a window. A test asks for screens by ID, proxy, signal or button, lets time pass,
 * and then compares rig.Seen, the visible names from back to front, with what it expects. Requests
 * and tweens need frames to finish, so where a test puts Settle, Play or no frame at all decides
 * whether it looks at a finished state or at a change under way.
 */
using Playhouse.Shell;
using static Playhouse.Tests.Shell.ScreenRig;

namespace Playhouse.Tests.Shell;

public sealed class ScreenControllerTests
{
    /// <summary>
    /// Each row is a list of steps and the screens that must be left, back to front. "first second
    /// first" gives "Second First": a screen asked for again moves to the front and is not counted
    /// twice. "off first on second" gives "Second": what is asked for while the controller is off
    /// is dropped, not kept for later.
    /// </summary>
    [Theory]
    [InlineData("first second", "First Second")]
    [InlineData("first second back", "First")]
    [InlineData("first first back", "")]
    [InlineData("first second first", "Second First")]
    [InlineData("first second first back", "Second")]
    [InlineData("first second all", "")]
    [InlineData("back first", "First")]
    [InlineData("off first on second", "Second")]
    [InlineData("main back", "Exit")]
    [InlineData("main back back", "")]
    [InlineData("main first back", "")]
    [InlineData("first busy back done", "First")]
    [InlineData("first busy done back", "")]
    [InlineData("done first", "First")]
    [InlineData("online", "ConnectionAlert")]
    public void Screens_stack_and_their_count_stays_true(string steps, string seen)
    {
        using var rig = new ScreenRig();
        foreach (var step in steps.Split(' '))
        {
            // The last arm takes both "busy" and "done", and sends true only for "busy". A
            // mistyped step would therefore pass silently as "done".
            Action act = step switch
            {
                "first" => First.Show,
                "second" => new ShowScreenSignalProxy { _screenID = Second }.OpenScreen,
                "online" => Online.Show,
                "back" => rig.Back,
                "all" => new HideAllScreensProxy().HideAllScreens,
                "main" => () => rig.Controller._isOnMainScene = true,
                "on" or "off" => () => Signals.Get<EnableScreenControllerSignal>().Dispatch(step == "on"),
                _ => () => Signals.Get<ShowProcessingSignal>().Dispatch(step == "busy"),
            };
            act();
            // Settling after every step keeps the steps from overlapping; the tests further down
            // cover closing and opening at the same time.
            rig.Settle();
        }
        Assert.Equal(seen, rig.Seen);
        // Without RemoveEmptyEntries an empty string would split into one empty name, and the rows
        // that end with no screen would expect a count of 1.
        Assert.Equal(seen.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length, rig.Controller.GetActiveScreensCount());
        Assert.Equal(seen != "", UIController.Instance!.HasActiveScreens);
        Assert.Empty(rig.Host.Errors);
    }

    [Fact]
    public void A_second_tap_on_a_leaving_screen_spares_the_one_below()
    {
        using var rig = new ScreenRig();
        rig.Open(First, Second);
        rig.Back();
        // The button is tapped in ten frames running while Second fades out. If one of these taps
        // counted as a new request to close, First would go too.
        for (var frame = 0; frame < 10; frame++)
        {
            rig.TapClose(Second);
            rig.Host.Frame();
        }
        rig.Settle();
        Assert.Equal("First", rig.Seen);
    }

    /// <summary>
    /// The number is how many frames the closing gets before the screen is asked for again: none,
    /// one, or a fade well under way.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(12)]
    public void Shown_again_while_it_fades_a_screen_stays_and_answers(int frames)
    {
        using var rig = new ScreenRig();
        rig.Open(Second);
        rig.TapClose(Second);
        for (var i = 0; i < frames; i++)
            rig.Host.Frame();
        rig.Open(Second);
        // Second opens by scaling, so both the fade and the scale must be back at their full
        // values, whatever the broken-off closing had left.
        Assert.Equal(("Second", 1, Vector3.One), (rig.Seen, rig[Second]._fadeScreen.Alpha, rig[Second]._content.Scale));
        // The second tap shows that the button is not still locked by the first closing.
        rig.TapClose(Second);
        rig.Settle();
        Assert.Equal("", rig.Seen);
    }

    [Fact]
    public void Ending_all_tweens_leaves_no_screen_half_way()
    {
        using var rig = new ScreenRig();
        rig.Open(Second);
        rig.Back();
        First.Show();
        rig.Host.Play(0.15f);
        // At this point Second is leaving and First is coming. No frame follows before the check,
        // so ending the tweens must itself bring both to their final state.
        Tweens.KillAll();
        Assert.Equal(("First", 1, Vector3.Zero), (rig.Seen, rig[First]._fadeScreen.Alpha, rig[First]._content.LocalPosition));
    }

    [Fact]
    public void Panels_follow_the_fade_even_while_the_game_stands_still()
    {
        using var rig = new ScreenRig();
        // Game time stands still from here, so only tweens that run on real time can move the
        // panels.
        Clock.Scale = 0;
        First.Show();
        Second.Show();
        rig.Host.Play(0.08f);
        Assert.InRange(rig[First]._fadeScreen.Alpha, 0.1f, 0.9f);
        // After 0.08 s the fade is part of the way, while the panels still wait at their starting
        // values: First 2048 below its place, Second at scale 0.
        Assert.Equal((-2048, 0), (rig[First]._content.LocalPosition.Y, rig[Second]._content.Scale.X));
        rig.Host.Play(0.24f);
        Assert.InRange(rig[First]._content.LocalPosition.Y, -1000, -1);
        // At 0.32 s in all, Second has grown past its full size, so a scale above 1 is expected
        // here and no error.
        Assert.True(rig[Second]._content.Scale.X > 1);
    }

    [Theory]
    [InlineData(false, "First Online")]
    [InlineData(true, "")]
    public void A_screen_waits_for_the_connection_unless_one_is_closed_meanwhile(bool closes, string seen)
    {
        using var server = new SmallServer(context => context.Response.StatusCode = 204);
        using var rig = new ScreenRig();
        // Set before Online is asked for, so that its check reaches the small server. In the
        // "online" row above the test sets no address, and the connection alert comes instead.
        AppSettings.Set("connectivity-check", server.Address);
        rig.Open(First);
        Online.Show();
        rig.Host.Play(0.05f);
        var isAnswered = false;
        // The test's own check, made after the screen's, only tells when the server has answered.
        // The answer comes over a real connection, so a fixed number of frames would not do.
        InternetChecker.Instance!.CheckConnection(_ => isAnswered = true);
        // Going back closes First and also drops Online, which is still waiting; hence nothing is
        // seen in the second row.
        if (closes)
            rig.Back();
        SmallServer.PlayUntil(rig.Host, () => isAnswered);
        rig.Settle();
        Assert.Equal(seen, rig.Seen);
    }

    [Fact]
    public void Hiding_all_drops_requests_and_always_says_that_none_is_left()
    {
        using var rig = new ScreenRig();
        var said = 0;
        Signals.Get<LastActiveScreenHidedSignal>().AddListener(() => said++);
        // No frame runs between the request and the hiding, so First is still only a request. It
        // must not appear later, and the signal must come once although no screen was open.
        First.Show();
        Signals.Get<HideAllScreensSignal>().Dispatch();
        // No screen is registered under 99: the request opens nothing and leaves one error in the
        // log.
        rig.Open(new ScreenInternalID(99, "Unknown"));
        Assert.Equal(("", 1), (rig.Seen, said));
        Assert.Equal(["Screen is null"], rig.Host.Errors);
    }

    [Theory]
    [InlineData("garage", "garage")]
    [InlineData("Garage", "default")]
    [InlineData("", "default")]
    public void A_set_is_found_by_its_exact_name(string asked, string found)
    {
        // Only "garage" is a named set. "Garage" differs in case and so falls back to the default,
        // as the empty name does.
        var sets = new ScreenConfiguration { _defaultScreenSet = new() { Name = "default" }, _screenSets = [new() { Name = "garage" }] };
        Assert.Equal(found, sets.GetScreenSet(asked).Name);
    }

    [Fact]
    public void What_lies_below_a_page_is_seen_again_once_the_page_has_gone()
    {
        using var rig = new ScreenRig();
        rig[Second]._isPage = true;
        // The first is still on its way when the page comes.
        First.Show();
        rig.Host.Play(0.2f);
        rig.Open(Second, ScreenIds.Exit);
        rig.Settle();
        // Second is a page and hides First. Exit is none, so the page below it stays visible.
        Assert.Equal([0, 1, 1], Alphas());
        // Both calls come before the next frame: the first closes Exit, and the second must
        // already reach the page.
        rig.Back();
        rig.Back();
        rig.Settle();
        Assert.Equal(1, Alphas()[0]);

        float[] Alphas() => [rig[First]._fadeScreen.Alpha, rig[Second]._fadeScreen.Alpha, rig[ScreenIds.Exit]._fadeScreen.Alpha];
    }

    [Fact]
    public void Dots_swell_in_turn_without_garbage_and_begin_small_each_time()
    {
        using var rig = new ScreenRig();
        var dots = ((ProcessingScreen)rig[ScreenIds.Processing])._dots;
        // The second round must give the same numbers as the first, which it does only if the dots
        // start anew and do not go on from where they stopped.
        for (var round = 0; round < 2; round++)
        {
            UIController.Instance!.ShowProcessingScreen();
            rig.Host.Play(0.5f);
            Assert.Equal([1.3, 0.6, 0.4], dots.Select(dot => Math.Round(dot.Transform.Scale.X, 1)));
            Assert.Equal([0.7, 0.4, 0.3], dots.Select(dot => Math.Round(dot.Color.A, 1)));
            // Measured while the dots are moving, so the animation itself may allocate nothing in
            // a frame.
            Assert.Equal(0, Garbage.Of(rig.Host.Frame));
            UIController.Instance.HideProcessingScreen();
            rig.Settle();
        }
    }

    /// <summary>
    /// The limit lies between the rows: 49 MiB free brings the message, 50 does not.
    /// </summary>
    [Theory]
    [InlineData(49, 1)]
    [InlineData(50, 0)]
    public void A_full_disk_is_told_of_once_a_run(int freeMiB, int times)
    {
        using var host = new TestHost(new HostOptions { Device = new DeviceOptions { FreeDiskMiB = freeMiB } });
        List<int> asked = [];
        Signals.Get<ShowScreenSignal>().AddListener(asked.Add);
        // Two components start in the same run, but only one may ask. The listener is added before
        // them, or it would miss the request.
        host.Root.Add("Twice", new ShowStorageFullScreen(), new ShowStorageFullScreen());
        host.Frame();
        Assert.Equal(Enumerable.Repeat(ScreenIds.StorageFull.ID, times), asked);
    }
}
