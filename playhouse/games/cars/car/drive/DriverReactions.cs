namespace Playhouse.Games.Cars;

/// <summary>Shows how the driver takes the ride. A hard landing is also heard, with a driver or without.</summary>
internal sealed class DriverReactions(Body car, CarSounds? sounds)
{
    private const float HardLanding = -25;
    private const float SecondsToBoredom = 15;

    private float _fall;
    private float _timeWaiting;

    /// <summary>Something has happened: he is bored only a while later.</summary>
    public void ForgetBoredom() => _timeWaiting = Clock.Time;

    public void Ride(HeroAnimation? driver, bool isOnRoad)
    {
        var velocity = car.Velocity;
        // By the time that the road is felt, the springs have caught most of the fall.
        var hasLandedHard = _fall < HardLanding && isOnRoad;
        _fall = velocity.Y;
        if (hasLandedHard && sounds?._audioFall is { IsPlaying: false } thump)
            thump.Play();
        if (driver == null)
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
        ForgetBoredom();
    }

    public void Brake(HeroAnimation? driver, bool isOnRoad)
    {
        if (driver == null)
            return;
        if (!isOnRoad)
        {
            driver.StopExitAnim = true;
            return;
        }
        driver.SpeedUp = false;
        if (car.Velocity.X < 2)
            driver.StopExitAnim = true;
        if (car.Velocity.X <= 20)
            return;
        driver.StopExitAnim = false;
        driver.PlayStopEnter();
    }

    /// <summary>The car hangs on the finger.</summary>
    public void Fly(HeroAnimation? driver)
    {
        _fall = car.Velocity.Y;
        if (driver == null)
            return;
        driver.StopExitAnim = true;
        driver.SpeedUp = driver.LookBack = false;
        if (car.Velocity.Y > 15)
            driver.PlayScary(0);
        else if (car.Velocity.Y < -15)
            driver.PlayScary(1);
    }
}
