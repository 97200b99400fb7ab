/*
 * Checks how long TapGuard keeps a button from hearing taps at a place that was tapped just before
 * its panel appeared. The constructor taps while the panel is inactive and then shows it, so each
 * test starts with that tap still fresh, and _clicks counts what the button lets through.
 */
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

/// <summary>A tap brings a panel with a button, which comes under the finger.</summary>
public sealed class TapGuardTests : IDisposable
{
    private static readonly Place _place = (960, 540);

    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private readonly Button _button = new();
    private int _clicks;

    public TapGuardTests()
    {
        var panel = _host.Root.Add("Canvas", new Canvas()).Add("Panel", LayoutRect.Fill(), new TapGuard());
        panel.Add("Button", LayoutRect.Fill(), _button);
        _button.Clicked.Add(() => _clicks++);
        panel.Active = false;
        _driver.Tap(_place);
        panel.Active = true;
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0.1f, 2.5f)]
    [InlineData(0.4f, 2.5f)]
    [InlineData(0.7f, 2.5f)]
    [InlineData(1, 1)]
    public void Whoever_taps_on_is_heard_after_two_and_a_half_seconds_and_whoever_looks_first_at_once(float pause, float heard)
    {
        var seconds = 0f;
        while (_clicks == 0)
        {
            // Press and Release take up the two frames left out here, so one round lasts pause
            // seconds. Clicks can come at multiples of the pause alone: with 0.7 the first after
            // 2.5 is 2.8, hence the upper bound of heard + pause.
            _driver.Play(pause - 2 * HostClock.SteadyFrame);
            seconds += pause;
            _driver.Press(_place);
            Assert.True(_button.IsPressed);
            _driver.Release();
        }
        Assert.InRange(seconds, heard - 0.01f, heard + pause);
    }

    [Fact]
    public void Time_in_which_nobody_can_see_it_does_not_count()
    {
        Scenes.AreHidden = true;
        _driver.Play(3);
        Scenes.AreHidden = false;
        _driver.Play(0.3f);
        _driver.Tap(_place);
        Assert.Equal(0, _clicks);

        // Nobody has tapped there before.
        _driver.Tap((300, 540));
        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void Who_looks_while_no_finger_counts_is_heard_at_once()
    {
        Pointers.Enabled = false;
        // Unlike time while the scenes are hidden, this second counts as looking, although
        // pointers are off.
        _driver.Play(1);
        Pointers.Enabled = true;
        _driver.Tap(_place);
        Assert.Equal(1, _clicks);
    }
}
