using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>The noise of the wheels on the road.</summary>
public sealed class RoadRumbleTests : CarsGameTests
{
    [Fact]
    public void Wheels_rumble_on_the_roads_of_the_town_alone()
    {
        Open(_race);
        AssertRumbles(true);
        Running.JumpTo(ConstantsCars.GetScenePathByName(ConstantsCars.HalloweenScene));
        AssertRumbles(false);
        Running.JumpTo(_race);
        AssertRumbles(true);
    }

    private void AssertRumbles(bool expected)
    {
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Press((1900, 200));
        var car = CarWheel.instance!;
        PlayUntil(() => car.rb2d.Velocity.X > 15, seconds: 20);
        Running.Play(1);
        Running.Release();
        Assert.Equal(expected, car.SceneObject.GetAllBelow<SoundOnRoad>()
            .Any(static wheel => wheel.Get<SoundSource>() is { IsPlaying: true, Volume: > 0.2f }));
    }
}
