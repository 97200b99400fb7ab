using Playhouse.Games.Cars;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Cars;

public sealed class GarageSceneTests : CarsGameTests
{
    [Fact]
    public void The_driver_looks_about_and_what_the_garage_hangs_on_the_car_stays_there()
    {
        Open(_garage);
        var (car, driver) = (CarView.instance!, HeroAnimation.instance!);
        PlayUntil(() => driver.heroAnimator.Current.StateName.StartsWith("LookUp"));
        var (parts, components) = (car.Transform.Children.Count, car.SceneObject.Components.Count);

        Running.JumpTo(_map);
        Running.Play(0.1f);

        // The paint surface, and what feels the sponge and the taps.
        Assert.Equal((parts - 1, components - 2), (car.Transform.Children.Count, car.SceneObject.Components.Count));
        AssertNothingFailed();
    }
}
