/*
 * Checks what happens after a delay or over many frames: locked buttons, animators started in
 * turn, a turning wheel and the blending of walks. The host plays a given number of seconds, and
 * the tests look just before and just after the moment that matters. Where Clock.Scale is 0, game
 * time stands still, so the delay has to run on real time.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class ShellTimingTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Buttons_open_a_moment_after_their_last_lock_or_when_the_app_comes_back()
    {
        var button = new Button();
        var trigger = new ButtonInteractableTrigger { _buttons = [button] };
        _host.Root.Add("Button", new LayoutRect(), button, trigger);
        Clock.Scale = 0;
        // The second lock comes 0.5 s after the first and must start the wait anew: the button is
        // still shut 1 s after the first lock, and opens within 0.65 s of the second.
        for (var tap = 0; tap < 2; tap++)
        {
            trigger.DisableButtonInteractable();
            _host.Play(0.5f);
            Assert.False(button.Interactable);
        }
        _host.Play(0.15f);
        Assert.True(button.Interactable);

        trigger.SetInteractableButton(false);
        _host.Host.Pause(true);
        _host.Host.Pause(false);
        // No time is played after the pause, so coming back opens the button at once.
        Assert.True(button.Interactable);
    }

    /// <summary>
    /// The starts are due at 1, 1.5 and 2 s, and each row looks 0.1 s after one of them or before
    /// the first.
    /// </summary>
    [Theory]
    [InlineData(0.9f, 0)]
    [InlineData(1.1f, 1)]
    [InlineData(1.6f, 2)]
    [InlineData(2.1f, 3)]
    public void Animators_start_one_after_another(float seconds, int started)
    {
        Animator[] animators = [.. Enumerable.Range(0, 3).Select(_ => _host.Root.Add("Bird").Add(new Animator { Enabled = false }))];
        _host.Root.Add(new DelayStartAnimations { delayBeforeStart = 1, delayBetweenLoop = 0.5f, _animators = animators });
        Clock.Scale = 0;
        _host.Play(seconds);

        // TakeWhile stops at the first animator that is off, so one started out of turn would not
        // be counted.
        Assert.Equal(started, animators.TakeWhile(animator => animator.Enabled).Count());
    }

    [Fact]
    public void A_loading_wheel_turns_evenly_until_it_is_switched_off_and_then_begins_anew()
    {
        var wheel = _host.Root.Add("Wheel").Transform;
        var turning = _host.Root.Add(new LoadingTweenAnimation
        {
            rotateContents = [new() { rectTransform = wheel, endRotationValues = (0, 0, 720), duration = 2 }],
        });
        _host.Play(2.25f);
        turning.Enabled = false;
        _host.Play(0.3f);
        // 720 degrees in 2 s are 360 a second, so 2.25 s make 810, two full turns and 90. The 0.3
        // s while switched off would add 108 if the wheel still turned.
        Assert.Equal(90, wheel.Angle, tolerance: 1f);

        turning.Enabled = true;
        Assert.Equal(0, wheel.Angle);
    }

    /// <summary>
    /// Moving a sixtieth of the remaining way in each of 60 calls gives 1 - (59/60)^60, about
    /// 0.635. So the weight is still on its way to 1, and the layer for the other direction stays
    /// at 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0.635f, 0)]
    [InlineData(-1, 0, 0.635f)]
    public void The_walk_in_the_direction_of_the_speed_blends_in(float speed, float forwards, float backwards)
    {
        var hero = _host.Root.Add("Hero").Add(new Animator(new AnimatorMachine
        {
            States = ["idle"],
            Above = [new("Forwards", "walk") { Weight = 0 }, new("Backwards", "walk") { Weight = 0 }],
        }));
        var walk = _host.Root.Add(new AnimController { animatorHeroes = [hero] });
        for (var frame = 0; frame < 60; frame++)
        {
            _host.Frame();
            walk.SelectAnimLayer(speed);
        }

        // Layer 0 is the base with "idle"; the layers given in Above follow it, forwards as 1 and
        // backwards as 2.
        Assert.Equal(forwards, hero.Layers[1].Weight, tolerance: 0.01f);
        Assert.Equal(backwards, hero.Layers[2].Weight, tolerance: 0.01f);
    }
}
