/*
 * Checks the tracks that a car leaves in snow, from the parts hung on its axles to the stretches
 * lying on the road. The first test builds a car by hand, the next two drive one over a made road,
 * and the last goes through the real scenes from winter to town and back. All but the first count
 * the track segments in the scene through Stretches, so a leftover from an earlier step would show
 * as a wrong number.
 */
using Director;
using Playhouse.Games.Cars;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Games.Cars;

public sealed class SnowTrackTests : CarsGameTests
{
    private static readonly string _winter = ConstantsCars.GetScenePathByName(ConstantsCars.XmasScene);

    private static int Stretches => Scenes.FindAll<SleighTrackSegment>().Count();

    [Theory]
    [InlineData(2, "front, rear")]
    [InlineData(3, "front, middle, rear")]
    [InlineData(4, "front, rear")]
    public void A_car_has_one_track_for_each_axle_until_they_are_removed(int joints, string tracked)
    {
        using var kept = new KeptCar();
        // With four joints the wheels are front, rear, spare and last, and only the first two may
        // get a track; with three, the middle one gets its own as well.
        var names = joints == 3 ? (string[])["front", "middle", "rear"] : ["front", "rear", "spare", "last"];
        kept.Drive.wheels = [.. names.Take(joints).Select(name => new WheelJoint
        {
            Connected = kept.View.SceneObject.Add(name, new CircleCollider { Radius = 1 }, new Body()).Get<Body>(),
        })];
        var tracks = kept.Drive.SceneObject.Add(new CarWheelSleighActivator());

        tracks.AddSleighTracks();
        // The second call must add nothing, or each name would turn up twice in the joined string.
        tracks.AddSleighTracks();
        var found = kept.View.SceneObject.GetAllBelow<SleighTrack>();
        Assert.Equal(tracked, string.Join(", ", found.Select(track => track.SceneObject.Name)));
        Assert.All(found, static track =>
        {
            Assert.Equal(2.1f, track.TrackWidth, 0.001f);
            Assert.Equal(-1.6f, track.ForwardBackPoint.Position.Y - track.Transform.Position.Y, 0.001f);
        });

        tracks.RemoveSleighTracks();
        // The removal is checked after a frame has passed, and then tracks can be added again in
        // the same number.
        kept.Frame();
        Assert.Empty(kept.View.SceneObject.GetAllBelow<SleighTrack>());
        Assert.Null(kept.View.SceneObject.Find("back"));
        tracks.AddSleighTracks();
        Assert.Equal(found.Count(), kept.View.SceneObject.GetAllBelow<SleighTrack>().Count());
    }

    [Fact]
    public void A_track_goes_on_over_hills_and_seams_and_ends_where_the_car_jumps()
    {
        // Flat up to 60 and beyond 410, with two waves of 175 between them. At 147.5 the cosine is
        // -1 and the road is 5 high; at both ends it is 0, so there is no step.
        using var rig = new RoadRig(height: static x => x < 60 || x > 410 ? 0 : 2.5f - 2.5f * MathF.Cos((x - 60) / 175 * MathF.Tau));
        rig.Car.SceneObject.Add(new CarWheelSleighActivator()).AddSleighTracks();
        rig.HoldRight();
        rig.PlayUntil(() => rig.Body.Position.X > 450, seconds: 30);
        Assert.Equal(2, Stretches);

        // Lifting the car by 5 breaks the contact with the road: both stretches end, and the
        // landing begins two more, which makes four.
        rig.Body.SceneObject.Transform.Position += (0, 5);
        rig.Play(2);
        Assert.Equal(4, Stretches);
        Assert.Empty(rig.Errors);
    }

    [Fact]
    public void A_track_that_has_ended_goes_when_the_car_is_far_from_all_of_it()
    {
        using var rig = new RoadRig();
        rig.Car.SceneObject.Add(new CarWheelSleighActivator()).AddSleighTracks();
        rig.HoldRight();
        rig.PlayUntil(() => rig.Body.Position.X > 200);
        rig.Release();
        rig.HoldLeft();
        rig.Play(4);
        rig.Release();
        // Removing the tracks from the car ends the stretches but must leave them on the road;
        // they go only once the car is far away, as at 400.
        rig.Car.Get<CarWheelSleighActivator>()!.RemoveSleighTracks();

        // Back in the middle of it.
        rig.Body.SceneObject.Transform.Position = (110, 4);
        rig.Play(8);
        Assert.Equal(2, Stretches);

        rig.Body.SceneObject.Transform.Position = (400, 4);
        rig.Play(8);
        Assert.Equal(0, Stretches);
        Assert.Empty(rig.Errors);
    }

    [Fact]
    public void From_winter_to_town_and_back_one_car_has_tracks_only_in_snow_and_dust_only_in_town()
    {
        Open(_winter);
        AssertPullsAway(inSnow: true);
        LeaveFor("Town");
        AssertPullsAway(inSnow: false);
        LeaveFor("Winter");
        AssertPullsAway(inSnow: true);
        AssertNothingFailed();
    }

    private void AssertPullsAway(bool inSnow)
    {
        // The car may only be pressed on once the road generator is ready, since the scene is
        // opened some frames earlier.
        PlayUntil(() => TracksGenerator.instance is { IsReady: true });
        Running.Play(5);
        Running.Press((1900, 200));
        Running.Play(0.7f);
        Assert.Equal(!inSnow, CarWheel.instance!.smokeParticles.Any(static dust => dust.RatePerUnit > 0));
        Assert.Equal(inSnow ? 2 : 0, Stretches);
        Running.Release();
    }

    /// <summary>In the middle of the race, over the garage.</summary>
    private void LeaveFor(string place)
    {
        StepBack();
        PlayUntil(() => Running.IsIn(_garage) && !Running.IsCovered);
        Assert.Empty(CarWheel.instance!.SceneObject.GetAllBelow<SleighTrack>(Search.All));
        Assert.Equal(0, Stretches);
        var chosen = RacePlaces.All.Single(known => known.Name == place);
        // The place is written to the preferences before the jump, because the race is opened
        // directly here and not chosen on the map.
        UserPreferences.Instance.currentGameLocation = chosen.Finish;
        UserPreferences.Instance.currentGameLocationBackground = chosen.Background;
        Running.JumpTo(ConstantsCars.GetScenePathByName(chosen.Race.Scene));
    }
}
