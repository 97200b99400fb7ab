namespace Playhouse.Games.Cars;

// How the driver takes the ride.
public sealed partial class CarWheel
{
    private const float HardLanding = -25;
    private const float SecondsToBoredom = 15;

    private float _fall;

    private HeroAnimation? Driver => heroAnimation.Alive();

    private void UpdateHeroAnimation()
    {
        var velocity = rb2d.Velocity;
        // By the time that the road is felt, the springs have caught most of the fall.
        var hasLandedHard = _fall < HardLanding && CheckWheelOnRoad();
        _fall = velocity.Y;
        if (hasLandedHard && _carSound?._audioFall is { IsPlaying: false } thump)
            thump.Play();
        if (Driver is not { } driver)
            return;
        driver.SpeedUp = velocity.X >= 25;
        driver.LookBack = velocity.X <= -5;
        driver.PlayHighSpeed(velocity.X >= 42);
        driver.StopExitAnim = true;
        if (hasLandedHard)
            driver.PlayStun();
        if (Clock.Time <= _timeWaiting + SecondsToBoredom)
            return;
        driver.PlayWait();
        _timeWaiting = Clock.Time;
    }

    private void ShowBraking(bool isOnRoad)
    {
        if (Driver is not { } driver)
            return;
        if (!isOnRoad)
        {
            driver.StopExitAnim = true;
            return;
        }
        driver.SpeedUp = false;
        if (rb2d.Velocity.X < 2)
            driver.StopExitAnim = true;
        if (rb2d.Velocity.X <= 20)
            return;
        driver.StopExitAnim = false;
        driver.PlayStopEnter();
    }

    private void ShowFlight()
    {
        _fall = rb2d.Velocity.Y;
        if (Driver is not { } driver)
            return;
        driver.StopExitAnim = true;
        driver.SpeedUp = driver.LookBack = false;
        if (rb2d.Velocity.Y > 15)
            driver.PlayScary(0);
        else if (rb2d.Velocity.Y < -15)
            driver.PlayScary(1);
    }
}
