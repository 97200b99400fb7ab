/*
 * Opens the full garage and checks how car and driver behave in it together. One test compares the
 * car's children and components before and after leaving for the map; the other taps around the
 * driver's head while the car can be painted.
 */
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
        // Waiting for his first look gives the garage time to hang its things on the car before
        // they are counted.
        PlayUntil(() => driver.heroAnimator.Current.StateName.StartsWith("LookUp"));
        var (parts, components) = (car.Transform.Children.Count, car.SceneObject.Components.Count);

        Running.JumpTo(_map);
        Running.Play(0.1f);

        // The paint surface, and what feels the sponge and the taps.
        Assert.Equal((parts - 1, components - 2), (car.Transform.Children.Count, car.SceneObject.Components.Count));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0.9f, false, "Cough|Sneeze")]
    [InlineData(-0.4f, false, "Jump|Laughing")]
    [InlineData(-0.4f, true, "Driving|LookUp|LookUp3")]
    public void While_the_car_is_painted_its_driver_answers_where_the_body_does_not_hide_him(float aboveChin, bool isHidden, string moods)
    {
        Open(_garage);
        Running.Play(2);
        var driver = HeroAnimation.instance!;
        // Without a window, the body's picture is clear.
        if (isHidden)
            CarView.instance!.MainTexture!.Fill(Color.White);

        // The tap is placed from the head's position: 0.9 above it tickles him, 0.4 below it
        // pleases him. Under an opaque body the same tap leaves him with moods he has anyway.
        Running.Tap(At((Vector2)driver.headAnimation!.Transform.Position + (0, aboveChin)));

        Assert.Contains(driver.heroAnimator.Current.StateName, moods.Split('|'));
    }
}
