/*
 * Runs the real driver in a test host and checks which animator state, sound or log entry follows
 * from a call. The constructor registers the templates, requests the first car's driver and plays
 * a moment, after which the carrier and the HeroAnimation inside it are there for the tests. Time
 * moves only through the host, so each Play must outlast the mood or pause that it waits for. The
 * seed is fixed, which makes choices drawn from the host's random numbers repeatable.
 */
using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.Cars;

/// <summary>The raccoon at the wheel.</summary>
public sealed class DriverTests : IDisposable
{
    private const string Driving = "Driving";

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly SceneObject _carrier;
    private readonly HeroAnimation _driver;

    public DriverTests()
    {
        foreach (var template in DriverTemplates.AsTemplates)
            template.Register();
        var request = Templates.Request(CarWorld.All[0].Driver);
        _host.Play(0.1f);
        // The request has a result only once the host has played, so this must stay below that
        // step.
        _carrier = request.Result!;
        _driver = HeroAnimation.instance!;
    }

    private string State => _driver.heroAnimator.Current.StateName;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("BreathShort", "StopEnter", "Stun", "Cake", "Scary1", "Scary2", "BadRoad", "Hello")]
    [InlineData("Whistles", "Yawns", "Smile", "Wow", "Cough", "Sneeze", "No", "Jump", "Laughing")]
    [InlineData("LookUp", "LookUp3", "LookUp4x3", "BoringEnter", "UnderWaterStart", "OpenMouth", "Follow_Enter")]
    public void Each_mood_passes_and_he_drives_on(params string[] moods)
    {
        _driver.StopExitAnim = true;
        foreach (var mood in moods)
        {
            Assert.True(_driver.heroAnimator.Play(mood), mood);
            _host.Play(0.1f);
            Assert.Equal(mood, State);
            // With the 0.1 seconds above, this gives a mood 4.1 seconds to run out. A longer one
            // would fail the next check.
            _host.Play(4);
            Assert.Equal(Driving, State);
        }
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    /// <summary>
    /// Each row is the mood that plays, the request that comes in, and the mood expected at once.
    /// BadRoad, for example, replaces Hello but not Stun. Scary counts from 0, so "Scary 1" turns
    /// Hello into Scary2 but leaves a playing Scary1 alone, and "Scary 5" matches no mood and
    /// changes nothing.
    /// </summary>
    [Theory]
    [InlineData("Stun", "Hello", "Stun")]
    [InlineData("StopInside", "Stun", "StopInside")]
    [InlineData("Cake", "StopEnter", "Cake")]
    [InlineData("Cake", "Scary 0", "Cake")]
    [InlineData("Scary1", "Scary 1", "Scary1")]
    [InlineData("Stun", "BadRoad", "Stun")]
    [InlineData("Hello", "BadRoad", "BadRoad")]
    [InlineData("Hello", "Scary 1", "Scary2")]
    [InlineData(Driving, "Scary 5", Driving)]
    [InlineData("Sneeze", "Paint", "Sneeze")]
    public void A_strong_mood_is_not_cut_off_by_a_lesser_one(string mood, string request, string then)
    {
        _driver.heroAnimator.Play(mood);
        Ask(request);
        Assert.Equal(then, State);
    }

    [Fact]
    public void Speed_shows_as_long_as_it_lasts_and_a_push_makes_him_cheer()
    {
        _driver.SpeedUp = true;
        var kind = _driver.heroAnimator.GetInt("SpeedId");
        // SpeedUp may be set again and again while the speed lasts. The kind of speed pose is
        // chosen at the first set only; choosing anew each time would make the pose flicker, and
        // twenty repeats would hardly hide it.
        for (var i = 0; i < 20; i++)
            _driver.SpeedUp = true;
        Assert.Equal(kind, _driver.heroAnimator.GetInt("SpeedId"));
        _host.Play(0.5f);
        Assert.StartsWith("Speed", State);

        // Silence first, or a sound left from the speed pose could pass for the cheer.
        _driver.heroSound!.StopSound();
        _driver.PlayOnSpeedUp();
        Assert.True(_driver.Get<SoundSource>()!.IsPlaying);

        // HighSpeed takes over although SpeedUp is still set. Both have to be ended before he
        // drives on normally.
        _driver.PlayHighSpeed(true);
        _host.Play(0.5f);
        Assert.Equal("HighSpeed", State);
        _driver.SpeedUp = false;
        _host.Play(0.5f);
        _driver.PlayHighSpeed(false);
        _host.Play(0.5f);
        Assert.Equal(Driving, State);
    }

    [Fact]
    public void Each_final_pose_stands_still_and_is_photographed_once()
    {
        // Its absence is told whenever a photo is asked for.
        _driver.Get<TakePhoto>()!.DestroyComponentNow();
        var poses = new HashSet<string>();
        // The pose differs from run to run, and all four must turn up. If they were equally
        // likely, thirty runs would miss one in fewer than one case in a thousand.
        for (var i = 0; i < 30; i++)
        {
            // Emptied on each round, so that the single entry below counts the photos of this pose
            // alone.
            _host.Entries.Clear();
            _driver.Final();
            Assert.Equal("JumpOut", State);
            _host.Play(8);
            poses.Add(State);
            Assert.Single(_host.Entries, entry => entry.Text.Contains(nameof(TakePhoto)));
        }
        Assert.Equal(4, poses.Count);
    }

    [Fact]
    public void Some_sounds_belong_to_one_mood_alone()
    {
        var source = _driver.Get<SoundSource>()!;
        // He is in Driving here, where the call must stay silent. The same call sounds once
        // BoringEnter plays.
        _driver.heroSound!.PlayRandomBoring();
        Assert.False(source.IsPlaying);

        _driver.heroAnimator.Play("BoringEnter");
        _driver.heroSound.PlayRandomBoring();
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void A_tap_interrupts_only_an_idle_driver()
    {
        var tap = _driver.Get<HeroTap>()!;
        _driver.heroAnimator.Play("Hello");
        tap.PlayAnimation();
        Assert.Equal("Hello", State);

        // Long enough for Hello to end. The same tap that was ignored before now gets an answer.
        _host.Play(3);
        tap.PlayAnimation();
        Assert.Equal("No", State);
    }

    /// <summary>
    /// Department 0 is paint and 1 is stickers, after their order in the controller. The flag goes
    /// out with the brush signal: in the paint department a false one keeps him in Driving, while
    /// among the stickers he shows his joy.
    /// </summary>
    [Theory]
    [InlineData(0, true, "Cough|Sneeze")]
    [InlineData(0, false, Driving)]
    [InlineData(1, true, "Jump|Laughing")]
    public void Paint_tickles_his_nose_and_elsewhere_he_enjoys_a_tap(int department, bool mayReact, string then)
    {
        Scenes.Register("Garage", () => new EmptyScene(), ConstantsCars.GarageStandardScene);
        Scenes.Load("Garage");
        _host.Play(0.1f);
        var (paint, stickers) = (new EmptyDepartment(), new EmptyDepartment());
        var departments = new DepartmentsController { departments = [paint, stickers] };
        _host.Root.Add("Departments", departments, new SceneObject("Paint", paint), new SceneObject("Stickers", stickers));
        departments.GoToDepartment(department);
        // A second driver is made once the garage scene and its departments are in place, since
        // the one from the constructor woke without them. The frame after it lets him start before
        // the signal is sent.
        var driver = Templates.Find(CarWorld.All[0].Driver)!.Make().GetBelow<HeroAnimation>()!;
        _host.Frame();
        Signals.Get<UseBrushSignal>().Dispatch(mayReact);

        driver.headAnimation!.OnPointerClick(new PointerEvent((0, 0)));
        Assert.Contains(driver.heroAnimator.Current.StateName, then.Split('|'));
    }

    [Fact]
    public void He_looks_about_again_and_again_until_he_is_told_to_stop()
    {
        var tap = _driver.Get<HeroTap>()!;
        // Switched on twice on purpose: a second call must not start a second round, because the
        // one switch-off below has to end all looking about.
        tap.SwitchWaiterAnimation(true);
        tap.SwitchWaiterAnimation(true);
        Assert.StartsWith("LookUp", State);
        // The first look is over after 6 seconds and the next has begun by 7. The later wait of 7
        // seconds therefore covers a whole round in which nothing may start.
        _host.Play(6);
        Assert.Equal(Driving, State);
        _host.Play(1);
        Assert.StartsWith("LookUp", State);

        tap.SwitchWaiterAnimation(false);
        _host.Play(7);
        Assert.Equal(Driving, State);
    }

    [Fact]
    public void He_goes_with_the_street_only_when_no_car_holds_him()
    {
        var car = _host.Root.Add("Car");
        _carrier.SetParent(car);
        _driver.DestroyRaccoon();
        // Destruction is looked for a frame later, so a delayed one would also be noticed while
        // the car still holds him.
        _host.Frame();
        Assert.False(_driver.IsGone);

        _carrier.SetParent(null);
        _driver.DestroyRaccoon();
        _host.Frame();
        Assert.True(_driver.IsGone);
    }

    /// <summary>
    /// Turns the text of a test row into a call, with the number after "Scary" as its argument. An
    /// unknown word throws, as otherwise a misspelt request would do nothing and pass for a mood
    /// that was not cut off.
    /// </summary>
    private void Ask(string request)
    {
        switch (request.Split(' '))
        {
            case ["Hello"]: _driver.PlayHello(); break;
            case ["Stun"]: _driver.PlayStun(); break;
            case ["StopEnter"]: _driver.PlayStopEnter(); break;
            case ["BadRoad"]: _driver.PlayBadRoad(); break;
            case ["Paint"]: _driver.PlayOnPaintAnim(); break;
            case ["Scary", var choice]: _driver.PlayScary(int.Parse(choice)); break;
            default: throw new ArgumentException(request);
        }
    }

    private sealed class EmptyDepartment : DepartmentBase;
}
