/*
 * Once the race is finished, a touch that isn't over the UI is tried on the driver first, and on
 * the car only if he doesn't take it.
 */
namespace Playhouse.Games.Cars;

/// <summary>Behind the finish line, the car honks under a finger, and its driver waves or sways on his stand.</summary>
internal sealed class FinishGreeting : Component
{
    // In degrees.
    private const float Sway = 9;

    private Tween? _sway;

    protected override void OnEnable() => ListenUntilDisabled(Gestures.TouchStart, Greet);

    private void Greet(Gesture touch)
    {
        if (EndOfRace.instance is not { isFinished: true } || touch.IsOverUi)
            return;
        if (HeroAnimation.instance is { } driver && IsOnStand(driver) && IsTouched(driver, touch))
            SwayForJoy(driver);
        else if (CarWheel.instance is { } car && car.IsTouchedAt(touch.PointAt()))
            car.Honk();
    }

    /// <summary>
    /// With a CarWheel above him in the tree he is still aboard, and the touch is left to the car.
    /// </summary>
    private static bool IsOnStand(HeroAnimation driver) => driver.SceneObject.GetAbove<CarWheel>() == null;

    private static bool IsTouched(HeroAnimation driver, Gesture touch)
    {
        var finger = touch.PointAt(driver.Transform.Position.Z);
        return driver.Get<Collider>()!.Contains(finger) || driver.headAnimation!.Get<Collider>()!.Contains(finger);
    }

    private void SwayForJoy(HeroAnimation driver)
    {
        driver.heroSound?.PlayRandomJoy();
        // Ends a sway still under way, so that quick taps don't pile up a lasting tilt.
        _sway?.Finish();
        _sway = driver.Transform.Parent!.PunchTurn(Sway, 0.7f, swings: 4);
    }
}
