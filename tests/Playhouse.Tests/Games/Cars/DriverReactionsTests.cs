/*
 * Feeds DriverReactions with car speeds set by hand and reads the driver's mood from the state of
 * his animator. The constructor makes a real driver from his template and a car without gravity,
 * so that only a test changes the speed. Each case stands on one side of a threshold: the mood
 * changes, or he stays in Driving.
 */
using Playhouse.Games.Cars;
using Playhouse.Games.Garage;

namespace Playhouse.Tests.Games.Cars;

public sealed class DriverReactionsTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly HeroAnimation _driver;
    private readonly Body _car;
    private readonly DriverReactions _reactions;

    public DriverReactionsTests()
    {
        foreach (var template in DriverTemplates.AsTemplates)
            template.Register();
        Templates.Request(CarWorld.All[0].Driver);
        _car = _host.Root.Add("Car", new BoxCollider(), new Body { GravityFactor = 0 }).Get<Body>()!;
        // The requested template needs time to be made; HeroAnimation.instance is read only
        // afterwards.
        _host.Play(0.1f);
        _driver = HeroAnimation.instance!;
        _reactions = new(_car, sounds: null);
        _reactions.ForgetBoredom();
    }

    private string Mood => _driver.heroAnimator.Current.StateName;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(-30, true, "Stun")]
    [InlineData(-30, false, "Driving")]
    [InlineData(-20, true, "Driving")]
    public void A_deep_fall_stuns_him_when_the_wheels_feel_the_road(float fall, bool isOnRoad, string mood)
    {
        // Two rides make one landing: the first shows the fall in the air, the second a car at
        // rest. A fall of -30 stuns only if that second ride is on the road, and -20 is too gentle
        // even there.
        _car.Velocity = (0, fall);
        _reactions.Ride(_driver, isOnRoad: false);
        _car.Velocity = Vector2.Zero;
        _reactions.Ride(_driver, isOnRoad);
        Assert.Equal(mood, Mood);
    }

    [Theory]
    [InlineData(20, "Scary1")]
    [InlineData(-20, "Scary2")]
    [InlineData(10, "Driving")]
    public void Carried_quickly_up_or_down_he_is_scared(float speed, string mood)
    {
        _car.Velocity = (0, speed);
        _reactions.Fly(_driver);
        Assert.Equal(mood, Mood);
    }

    [Theory]
    [InlineData(25, true, "StopEnter")]
    [InlineData(25, false, "Driving")]
    [InlineData(15, true, "Driving")]
    public void Brakes_that_take_hold_at_speed_show_in_his_face(float speed, bool isOnRoad, string mood)
    {
        _car.Velocity = (speed, 0);
        _reactions.Brake(_driver, isOnRoad);
        Assert.Equal(mood, Mood);
    }
}
