/*
 * Checks when HeroAnimator sets the animator's parameters, using a bare machine in place of the
 * raccoon's real one. The constructor puts the event hubs and the hero into a test host and runs a
 * frame. Tests then raise hub events or signals, or press with a simulated finger, and read the
 * parameters back with GetBool.
 */
using Director;
using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class HeroAnimatorTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _finger = new();
    /// <summary>
    /// The machine has a single state and no transitions, so nothing uses up a trigger and GetBool
    /// can still see it afterwards.
    /// </summary>
    private readonly Animator _animator = new(new AnimatorMachine
    {
        Parameters = [Parameter.Trigger("Tap"), Parameter.Trigger("Bored"), Parameter.Bool("IsLaughing"), Parameter.Trigger("FoodCake")],
        States = ["idle"],
    });

    public HeroAnimatorTests()
    {
        // The hubs go in before the hero, so their instances exist by the time it is added.
        _host.Root.Add("Hubs", new MenuEvents(), new DressingEvents(), new MSScenesManager());
        _host.Root.Add("Hero", _animator, new HeroAnimator());
        _host.Frame();
    }

    private static MenuEvents Hall => MenuEvents.instance!;

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The limit lies at about 8 seconds without a touch. The rows with "after 5 s" and 4 more make
    /// 9 in total and still expect no boredom, so a tap, a reminder or a finished answer starts the
    /// count again. A resting finger or an unfinished answer holds it off even for 20.
    /// </summary>
    [Theory]
    [InlineData("", 7.9f, false)]
    [InlineData("", 8.1f, true)]
    [InlineData("finger rests", 20, false)]
    [InlineData("tapped after 5 s", 4, false)]
    [InlineData("reminded after 5 s", 4, false)]
    [InlineData("answers", 20, false)]
    [InlineData("has answered after 5 s", 4, false)]
    [InlineData("has answered after 5 s", 8.1f, true)]
    public void It_gets_bored_when_nobody_touches_anything(string before, float seconds, bool isBored)
    {
        if (before.EndsWith("after 5 s", StringComparison.Ordinal))
            _host.Play(5);
        // Cuts "tapped after 5 s" down to "tapped". The empty text matches no case, so in those
        // rows nothing happens before the wait.
        switch (before.Split(" after")[0])
        {
            case "finger rests":
                _finger.Press((960, 540));
                break;
            case "tapped":
                _finger.Tap((960, 540));
                break;
            case "reminded":
                Signals.Get<HeroResetTouchTimerSignal>().Dispatch();
                break;
            case "answers":
                Hall.ElementDropSuccessAnimateTrigger.Raise("FoodCake");
                break;
            case "has answered":
                Hall.ElementDropSuccessAnimateTrigger.Raise("FoodCake");
                Signals.Get<HeroAnimationEndSignal>().Dispatch();
                break;
        }

        _host.Play(seconds);

        Assert.Equal(isBored, _animator.GetBool("Bored"));
    }

    [Fact]
    public void A_tap_counts_unless_it_answers_an_element()
    {
        Hall.ElementDropSuccessAnimateTrigger.Raise("FoodCake");
        // This tap is dropped, not kept for later, while the answer runs; only a tap after the end
        // signal sets the trigger.
        Hall.HeroSimpleTap.Raise();
        Assert.Equal((true, false), (_animator.GetBool("FoodCake"), _animator.GetBool("Tap")));

        Signals.Get<HeroAnimationEndSignal>().Dispatch();
        Hall.HeroSimpleTap.Raise();
        Assert.True(_animator.GetBool("Tap"));
    }

    [Fact]
    public void It_laughs_while_it_is_tickled_and_never_after_a_pause()
    {
        Hall.HeroDragLaughStart.Raise();
        Assert.True(_animator.GetBool("IsLaughing"));
        Hall.HeroDragLaughEnd.Raise();
        Assert.False(_animator.GetBool("IsLaughing"));

        Hall.HeroDragLaughStart.Raise();
        // Pausing has to clear the laugh, because no HeroDragLaughEnd is raised here.
        _host.Host.Pause(true);
        _host.Host.Pause(false);
        Assert.False(_animator.GetBool("IsLaughing"));
    }
}
