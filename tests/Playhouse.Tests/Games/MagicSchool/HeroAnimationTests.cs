/*
 * Drives the raccoon's real animator by its parameters and reads which state its layers reach. The
 * constructor loads the content, builds the raccoon, adds its body to a test host and counts
 * arrival signals. Each test then sets a trigger or flag, lets the host run frames and compares
 * State, the current state of the "Hall" layer. The arrival has a layer of its own, which the last
 * but one test turns on.
 */
using System.Reflection;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What the school's raccoon does when nobody gives it anything, and what it does about being disturbed.</summary>
public sealed class HeroAnimationTests : IDisposable
{
    private const string Idle = "Idle";

    /// <summary>
    /// The fixed seed keeps random choices the same from run to run, so the tests on varied answers
    /// give a steady result.
    /// </summary>
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly SchoolRaccoon _raccoon;
    private readonly Animator _animator;
    private readonly LayerPlayer _arrival;
    private int _arrivals;

    public HeroAnimationTests()
    {
        // The content has to be loaded before the raccoon is built from it.
        Content.Load("magic_school", "clothes", "shared");
        _host.Frame();
        _raccoon = new SchoolRaccoon();
        _animator = _raccoon.Body.Get<Animator>()!;
        _arrival = _animator.Layers[_animator.LayerIndex("Arrival")];
        _host.Root.Add(_raccoon.Body);
        Signals.Get<StartSceneAnimationEndSignal>().AddListener(() => _arrivals++);
        _host.Play(0.1f);
    }

    private string State => _animator.Layers[_animator.LayerIndex("Hall")].StateName;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_tap_is_answered_at_once_and_never_as_the_one_before()
    {
        // Keeps the state from before each tap in last. The pauses go 0, 0.4 and 0.8 seconds in
        // turn, so taps come both right after one another and further into an answer.
        for (var (i, last) = (0, State); i < 9; i++, last = State)
        {
            _animator.Set("Tap");
            _host.Frame();
            Assert.NotEqual(last, State);
            _host.Play(i % 3 * 0.4f);
        }
        _host.Play(2.4f);
        Assert.Equal(Idle, State);
    }

    [Fact]
    public void It_gets_bored_in_three_ways()
    {
        var ways = new HashSet<string>();
        for (var i = 0; i < 3; i++)
        {
            _animator.Set("Bored");
            _host.Frame();
            ways.Add(State);
            // Gives each boredom time to finish before the next trigger, so three different states
            // must come from three separate starts.
            _host.Play(8);
        }
        Assert.Equal(3, ways.Count);
    }

    [Theory]
    [InlineData("PotionsPink")]
    [InlineData("FoodPizza")]
    public void Nothing_disturbs_an_answer_to_an_element_and_nothing_is_made_up_for(string element)
    {
        _animator.Set(element);
        _host.Play(0.3f);
        // Both triggers are set in the middle of the answer. They must neither cut it short nor
        // wait and fire afterwards, which the extra second at the end checks.
        _animator.Set("Tap");
        _animator.Set("Bored");
        var states = new List<string> { State };
        // The cap of 1200 frames keeps an answer that doesn't end from hanging the test; the
        // assertions on the last two states then fail.
        for (var i = 0; i < 1200 && State != Idle; i++)
        {
            _host.Frame();
            if (State != states[^1])
                states.Add(State);
        }
        Assert.StartsWith(element, states[0]);
        // Everything but the last two states has to belong to the element; those two are
        // "Answered" and then the idle state.
        Assert.All(states[..^2], state => Assert.StartsWith(element, state));
        Assert.Equal(["Answered", Idle], states[^2..]);
        _host.Play(1);
        Assert.Equal(Idle, State);
    }

    /// <summary>
    /// An after of 0 sets the end flag with no time between it and the start. In the last row the
    /// food's own trigger ends the watching in place of an end flag.
    /// </summary>
    [Theory]
    [InlineData("WatchingEyesStart", "WatchingEyesEnd", 0)]
    [InlineData("WatchingEyesStart", "WatchingEyesEnd", 1)]
    [InlineData("WatchingEyesFoodStart", "WatchingEyesFoodEnd", 1)]
    [InlineData("WatchingEyesFoodStart", "FoodCake", 0.5f)]
    public void It_watches_what_it_is_brought_until_it_gets_it_or_not(string start, string end, float after)
    {
        _animator.Set("Bored");
        _host.Frame();
        _animator.Set(start, true);
        _host.Play(after);
        _animator.Set(end, true);
        _host.Play(20);
        Assert.DoesNotContain("Watch", State);
        // The test doesn't clear the start flag itself, so it must have been reset by the time
        // watching is over.
        Assert.False(_animator.GetBool(start));
    }

    [Fact]
    public void It_laughs_while_it_is_tickled()
    {
        _animator.Set("IsLaughing", true);
        _host.Play(3);
        Assert.Equal("Laugh", State);
        _animator.Set("IsLaughing", false);
        _host.Play(2.5f);
        Assert.Equal(Idle, State);
    }

    [Theory]
    [InlineData("IsLaughing")]
    [InlineData("WatchingEyesStart")]
    [InlineData("WatchingEyesFoodStart")]
    public void It_makes_no_garbage_while_it_moves_and_is_carried(string parameter)
    {
        _host.Root.Add(_raccoon.Lean);
        // Switches the limbs on at full weight, as in a carry, so that their work is part of the
        // measured frame.
        foreach (var limb in _raccoon.Limbs)
            (limb.Enabled, limb.Weight) = (true, 1);
        _animator.Set(parameter, true);
        _host.Play(1.5f);
        Assert.Equal(0, Garbage.Of(_host.Frame));
    }

    [Fact]
    public void It_arrives_when_it_is_first_shown_and_in_no_other_room()
    {
        _host.Play(7);
        Assert.Equal(0, _arrivals);

        // Showing the body again with the arrival layer at weight 1 is what starts the arrival;
        // the earlier 7 seconds without that weight must bring no signal. The signal then comes
        // between 1.5 and 2 seconds after it is shown.
        _raccoon.Body.Active = false;
        _arrival.Weight = 1;
        _host.Play(1);
        _raccoon.Body.Active = true;
        _host.Frame();
        Assert.Equal("Arriving", _arrival.StateName);
        _host.Play(1.5f);
        Assert.Equal(0, _arrivals);
        _host.Play(0.5f);
        Assert.Equal((1, "Waiting"), (_arrivals, _arrival.StateName));
    }

    [Fact]
    public void Each_color_has_its_pictures_and_each_doing_its_sound()
    {
        // Walks the non-public instance fields by reflection and casts each to SpriteRenderer[],
        // so a field of another type in that class makes the test fail at the cast.
        foreach (var group in typeof(HeroRendererContainer).GetFields(BindingFlags.Instance | BindingFlags.NonPublic))
            Assert.NotEmpty((SpriteRenderer[])group.GetValue(_raccoon.Fur)!);
        foreach (var item in HeroVoice.Items)
            Assert.NotNull(Content.FindSound($"magic_school/{item.Sound.SoundName.NameToPlay}"));
        Assert.Empty(_host.Errors);
    }
}
