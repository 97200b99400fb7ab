/*
 * Tests three helpers apart from each other: the way back to the café, the timer for resting, and
 * the delayed rating. Each test hooks Tell to the signal or event it watches, so that _told holds
 * the clock time of each call. Host.Play then moves the clock on, and the tests compare how often,
 * or when, they were told.
 */
using Playhouse.Games.Cooking;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The pieces of the way between café and rooms, each for itself.</summary>
public sealed class RoomFlowTests : GuestRig
{
    private readonly List<float> _told = [];

    [Theory]
    [InlineData("idle", true)]
    [InlineData("busy", false)]
    [InlineData("busy, but gone", true)]
    public void The_way_back_begins_as_soon_as_the_main_guest_is_free(string how, bool isAtOnce)
    {
        var guests = Host.Root.Add(new GlobalGameplayVisualization());
        var raccoon = AddGuest(CafeId.Raccoon);
        raccoon._isMainCharacter = true;
        guests.Add(raccoon);
        // The third case passes through both branches: the raccoon is made busy and then taken
        // from the list, so it no longer holds up the return.
        if (how != "idle")
            Occupy(raccoon);
        if (how.EndsWith("gone", StringComparison.Ordinal))
            guests.Remove(raccoon);
        Bus.GetChannel<MiniGamesChannel>().GetSignal<MiniGamesChannel.ReturnBeganSignal>().AddListener(Tell);

        var button = Host.Root.Add(new BackButtonHandler { _globalVisualization = guests });
        var presses = 0;
        button._buttonPress.Add(() => presses++);
        button.GoToMenu();
        Assert.Equal(1, presses);
        Host.Play(0.1f);
        Assert.Equal(isAtOnce, _told.Count > 0);
        // A busy guest only delays the signal. Within these 4 seconds it comes in each case, and
        // just once.
        Host.Play(4);
        Assert.Single(_told);
    }

    [Fact]
    public void Resting_is_told_every_few_seconds_from_the_last_start_on()
    {
        var rest = Host.Root.Add(new InactivityHandler { _inactivityDelay = 1 });
        rest._inactive.Add(Tell);
        rest.StartWaiting();
        Host.Play(0.8f);
        rest.StartWaiting();
        // The second start at 0.8 resets the wait, so the first call comes at 0.8 + 1 = 1.8 and
        // the next at 2.8. The new delay of 50 does not touch a wait that has already begun.
        rest._inactivityDelay = 50;
        Host.Play(2.5f);
        Assert.Equal([1.8f, 2.8f], _told.Select(static time => MathF.Round(time, 1)));
        rest.StopWaiting();
        Host.Play(2);
        Assert.Equal(2, _told.Count);
    }

    [Fact]
    public void Of_several_moments_for_the_rating_the_last_counts()
    {
        var rating = Host.Root.Add(new CookingRateSystem());
        Signals.Get<RateShowSceneSignals>().AddListener(Tell);
        // With the clock's scale at 0 the rating must still arrive. The second dispatch at 0.1
        // restarts the delay: nothing has come by 0.25, and one call by 0.35.
        Clock.Scale = 0;
        rating.DispatchRate();
        Host.Play(0.1f);
        rating.DispatchRate();
        Host.Play(0.15f);
        Assert.Empty(_told);
        Host.Play(0.1f);
        Assert.Single(_told);
        rating.DispatchRate();
        rating.KillTween();
        Host.Play(0.5f);
        Assert.Single(_told);
    }

    private void Tell() => _told.Add(Clock.Time);
}
