/*
 * Listens to a flight in the open scene: the music by height, the loudness of things that are hit,
 * and the memory that steering takes. TakeOff brings the plane into the air by fixed waits, after
 * which the tests set heights or call triggers directly instead of flying there.
 */
using Playhouse.Games.Garage;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What is heard on a flight, and what the flight costs.</summary>
public sealed class FlightSoundsTests : GameTests
{
    private readonly Sound _sound = new();

    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    private static string Music => Scenes.Find("Music")!.Get<SoundSource>()!.Clip!.Name;

    [Fact]
    public void The_stars_have_music_of_their_own_each_time_another_one()
    {
        TakeOff();
        List<string> heard = [];
        // Coming down to 55 between two visits makes each rise a new arrival among the stars. Only
        // neighbours are compared, so the third tune may be the first again.
        for (var flight = 0; flight < 3; flight++)
        {
            Rise(60.1f);
            heard.Add(Music);
            Rise(55);
            Assert.EndsWith("sky-farm", Music);
        }
        Assert.All(heard, tune => Assert.Contains("cosmos", tune));
        Assert.NotEqual(heard[0], heard[1]);
        Assert.NotEqual(heard[1], heard[2]);
    }

    [Theory]
    [InlineData(20, 0.5f)]
    [InlineData(5, 1)]
    public void A_thing_that_is_hit_is_the_louder_the_nearer_it_is(float distance, float volume)
    {
        TakeOff();
        var hit = new Parameters { thisEnabled = true, volumeOverDistance = true };
        var thing = Scenes.Active.Root.Add("Drum", Plane.Transform.Position + new Vector3(0, distance), _sound,
            new PlaySoundOnHit { _soundScript = _sound, _onHit = hit });
        // The trigger is called by hand with the plane's own collider, so the distance is still
        // the given one when the volume is worked out.
        thing.Get<PlaySoundOnHit>()!.OnTriggerEnter(PlaneData.instance!.currentPlaneHitTrigger!.hitTriggerCollider);
        Assert.Equal(volume, hit.currentVolume, 0.05f);
    }

    [Fact]
    public void Steering_makes_no_garbage()
    {
        TakeOff();
        // The finger stays down, so the plane is being steered all the while garbage is measured.
        Running.Press((1700, 900));
        AssertNoSteadyGarbage(4);
    }

    private void TakeOff()
    {
        Open("planes/Planes");
        Running.Play(4);
        Running.Tap((960, 700));
        Running.Play(3);
    }

    private void Rise(float height)
    {
        // The four seconds give the music time to change before it is read.
        Plane.Transform.Position = Plane.Transform.Position with { Y = height };
        Running.Play(4);
    }
}
