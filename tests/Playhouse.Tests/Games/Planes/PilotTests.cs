using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>The raccoon in a plane that flies as it is told.</summary>
public sealed class PilotTests : IDisposable
{
    private const string Flying = "Flying";

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly HeroPlanes _pilot;
    private readonly PlaneBehaviour _plane;

    public PilotTests()
    {
        foreach (var template in PlaneTemplates.AsTemplates)
            template.Register();
        _host.Root.Add("Camera", new Camera());
        _host.Root.Add("Sources", new AudioPooling());
        _host.Root.Add(new SoundsPlayer());
        var holder = _host.Root.Add(new PlaneData());
        var request = Templates.Request(Templates.Find(PlaneTemplates.All[0].Key)!);
        _host.Play(0.1f);
        holder.SetPlaneInMemory(request.Result!);
        holder.ShowPlane();
        holder.TogglePlaneComponents(newState: false, isTakeOffEnabled: false);
        _plane = holder.currentPlaneBehaviour!;
        _pilot = HeroPlanes.instance!;
        _host.Play(0.1f);
    }

    private string State => _pilot.heroAnimator.Current.StateName;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("4.6", Flying)]
    [InlineData("4.4", "Dreams")]
    [InlineData("4.4 5", "Dreams")]
    [InlineData("4.4 5.01", Flying)]
    public void He_dreams_while_he_cruises_and_wakes_at_a_higher_speed(string speeds, string then)
    {
        _plane.SetMode(PlaneMode.Autopilot);
        foreach (var speed in speeds.Split(' '))
        {
            _plane.Velocity = float.Parse(speed, System.Globalization.CultureInfo.InvariantCulture);
            _host.Play(0.4f);
        }
        Assert.Equal(then, State);
    }

    [Fact]
    public void He_does_not_dream_on_into_the_next_flight()
    {
        _plane.SetMode(PlaneMode.Autopilot);
        _plane.Velocity = 4;
        _host.Play(0.4f);
        PlaneData.instance!.TogglePlaneComponents(newState: false, isTakeOffEnabled: false);
        _host.Play(3);
        Assert.Equal(Flying, State);
    }

    [Fact]
    public void He_holds_on_while_the_child_steers_and_lets_go_in_a_dive_and_at_full_speed()
    {
        Fly(PlaneMode.Manual, (1, 0));
        _pilot.StartHoldCycle();
        _host.Play(0.3f);
        Assert.Equal("Hold", State);

        Fly(PlaneMode.Manual, (1, -1));
        Assert.Equal("Dives", State);
        Fly(PlaneMode.Manual, (1, 1));
        _host.Play(1);
        Assert.Equal("Hold", State);

        Fly(PlaneMode.Turbo, (1, 0));
        Assert.StartsWith("Fast", State);
        Fly(PlaneMode.Autopilot, (1, 0));
        Assert.Equal(Flying, State);
    }

    [Fact]
    public void A_finger_that_leaves_while_he_is_bumped_is_not_held_for_ever()
    {
        Fly(PlaneMode.Manual, (1, 0));
        _pilot.StartHoldCycle();
        _pilot.PlayClashAnimation();
        _host.Play(0.3f);
        Assert.StartsWith("Clash", State);
        _pilot.ExitHoldCycle();
        Fly(PlaneMode.Autopilot, (1, 0));
        _host.Play(3);
        Assert.Equal(Flying, State);
    }

    [Theory]
    [InlineData(HeroAnimationType.Happy, "Cheers Happy2")]
    [InlineData(HeroAnimationType.Laugh, "Laugh Laugh2 Laugh3")]
    [InlineData(HeroAnimationType.Clash, "Clash Clash2 Clash3")]
    [InlineData(HeroAnimationType.Stun, "Stunned")]
    [InlineData(HeroAnimationType.Flip, "Turn Turn2 Turn3")]
    public void What_he_meets_makes_him_react_in_different_ways(HeroAnimationType reaction, string states)
    {
        var seen = new SortedSet<string>();
        for (var i = 0; i < 20; i++)
        {
            PlayingHeroAnimation.InvokeHeroAnimationReaction(reaction);
            _host.Play(0.2f);
            seen.Add(State);
            _host.Play(3);
        }
        Assert.Equal(states, string.Join(' ', seen));
    }

    [Fact]
    public void Each_reaction_is_heard_and_ends_by_itself()
    {
        // He would greet the child.
        _pilot.Get<PlayerActivity>()!.Enabled = false;
        var before = _host.Entries.Count;
        string[] silent = [Flying, "Walks", "StayFront", "Dreams", "Follow_Inside", "Coloring", "Hold"];
        foreach (var state in PilotStateMachine.Machine.States)
        {
            var voices = Sounding();
            _pilot.PlayAnimation(state.Name);
            _host.Frame();
            Assert.True(Sounding() > voices || silent.Contains(state.Name), state.Name);
            _host.Play(5);
            Assert.Equal(Flying, State);
        }
        Assert.DoesNotContain(_host.Entries.Skip(before), entry => entry.Level >= LogLevel.Warning);

        static int Sounding() => Scenes.FindAll<SoundSource>().Count(source => source.IsPlaying);
    }

    [Fact]
    public void He_is_heard_holding_on_and_letting_go_but_not_at_every_touch_or_tap()
    {
        _pilot.Get<PlayerActivity>()!.Enabled = false;
        Fly(PlaneMode.Manual, (1, 0));
        Assert.Equal("hi", Touch(0.6f));
        Assert.Equal("hold phew", Touch(1));
        Assert.Equal("", Touch(1));
        _host.Play(12);
        Assert.Equal("hold phew", Touch(1));

        string Touch(float seconds)
        {
            _pilot.StartHoldCycle();
            var heard = Hear(seconds);
            if (seconds < 1)
                _pilot.PlayTapAnimation();
            _pilot.ExitHoldCycle();
            return string.Join(' ', heard.Concat(Hear(1.5f)).Distinct());
        }

        List<string> Hear(float seconds)
        {
            var heard = new List<string>();
            for (var passed = 0f; passed < seconds; passed += 0.1f)
            {
                _host.Play(0.1f);
                var playing = Scenes.FindAll<SoundSource>().Where(static source => source.IsPlaying);
                heard.AddRange(playing.Select(static source => source.SceneObject.Name.Split('-')[1]));
            }
            return heard;
        }
    }

    [Fact]
    public void In_the_garage_he_judges_only_what_he_has_followed()
    {
        Signals.Get<PlanesPaintingSceneLoadedSignal>().Dispatch();
        _pilot.PlayAnimOnPaste();
        _host.Play(0.3f);
        Assert.Equal("Coloring", State);

        _pilot.EnableStalkingColoring(_host.Root.Add("Sticker", at: (9, 0)).Transform);
        _host.Play(1.5f);
        Assert.Equal("Follow_Inside", State);
        _pilot.PlayAnimOnPaste();
        _host.Play(0.2f);
        Assert.Contains(State, (string[])["Smile", "Wow", "Laughing", "JumpForJoy", "DontLike"]);

        _pilot.ExitFromColoring();
        _host.Play(0.3f);
        Assert.Equal((Flying, false), (State, _pilot.IsInColoring()));
    }

    private void Fly(PlaneMode mode, Vector2 direction)
    {
        _plane.SetMode(mode);
        _plane.Direction = direction.Normalized;
        _plane.Velocity = 12;
        _host.Play(0.4f);
    }
}
