/*
 * Follows the touch, lift and idle signals along a timeline. Listeners write each signal with the
 * clock's time into one list, so order and moment are compared together, while the driver plays
 * the finger.
 */
using Director;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class PlayerActivityTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private readonly List<string> _heard = [];

    public PlayerActivityTests()
    {
        Signals.Get<PlayerActivitySignal>().AddListener(() => Hear("touch"));
        Signals.Get<PlayerInactivitySignal>().AddListener(() => Hear("lift"));
        Signals.Get<PlayerLongInactivitySignal>().AddListener(() => Hear("idle"));
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Idle comes at 10 and 20 seconds. The finger is down from 25 to 85, which stays silent, and
    /// the count starts afresh at the lift, giving 95.
    /// </summary>
    [Fact]
    public void Idleness_is_announced_again_and_again_but_never_under_a_finger()
    {
        _host.Root.Add(new PlayerActivity { _inactivityOccured = new(() => Hear("scene")) });
        _host.Play(25);
        _driver.Enqueue(new(PointerInputKind.Down, 0, (10, 10)));
        _host.Play(60);
        _driver.Enqueue(new(PointerInputKind.Up, 0, (10, 10)));
        _host.Play(11);

        Assert.Equal(["idle 10", "idle 20", "touch 25", "lift 85", "scene 85", "idle 95"], _heard);
        Assert.Equal(0, Garbage.Of(() => _host.Play(1)));
    }

    /// <summary>
    /// The 15 seconds before switching on do not count: 15 plus the duration of 4 gives 19.
    /// </summary>
    [Fact]
    public void A_watch_that_is_off_counts_from_when_it_is_switched_on()
    {
        _host.Root.Add(new PlayerActivity { _canTimerTick = false, _longInactivityDuration = 4 });
        _host.Play(15);
        _host.Root.Add<EnablePlayerActivityTimerDispatcher>().EnablePlayerActivityTimer();
        _host.Play(5);

        Assert.Equal(["idle 19"], _heard);
    }

    private void Hear(string what) => _heard.Add($"{what} {Clock.Time:0}");
}
