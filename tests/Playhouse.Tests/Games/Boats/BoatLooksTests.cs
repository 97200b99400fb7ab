using Playhouse.Games.Boats;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Tests.Games.Boats;

/// <summary>How a boat looks and sounds as it moves.</summary>
public sealed class BoatLooksTests
{
    private static readonly string[] _ways = ["Moving", "LowMoving", "FastMoving", "Reverse", "Air", "AirFast", "Bottom"];

    public static TheoryData<string> Boats => SeaRig.Boats;

    [Theory]
    [InlineData(0.3f, -1, "", "Rest", "Rest")]
    [InlineData(3, -1, "Moving LowMoving", "Moving", "LowMoving")]
    [InlineData(6, -1, "Moving FastMoving AirFast", "FastMoving", "AirFast")]
    [InlineData(-6, -1, "Moving Reverse", "Reverse", "Reverse")]
    [InlineData(6, 3, "Moving FastMoving Air AirFast", "Air", "AirFast")]
    [InlineData(6, -5, "Moving FastMoving AirFast Bottom", "Bottom", "Bottom")]
    public void A_boat_moves_as_speed_and_height_say(float speed, float height, string ways, string played, string face)
    {
        using var sea = new SeaRig();
        sea.Body.Enabled = false;
        sea.Boat.Transform.Position = (110, height);
        sea.Body.Velocity = (speed, 0);
        sea.Play(0.1f);
        Assert.Equal(ways, string.Join(' ', _ways.Where(way => sea.Moves.GetBool(way))));
        Assert.True(sea.Moves.IsIn(face));
        // Two that hold at the same time don't take turns.
        for (var i = 0; i < 5; i++, sea.Frame())
            Assert.Equal(played, sea.Moves.Current.StateName);
    }

    [Theory]
    [MemberData(nameof(Boats))]
    public void A_tap_is_answered_by_movement_and_sound(string boat)
    {
        using var sea = new SeaRig(boat);
        sea.Tap(sea.OnBoat);
        sea.Play(0.1f);
        Assert.True(sea.Moves.IsIn(BoatStateMachine.Tap));
        Assert.True(sea.Boat.SceneObject.Child("Answer")!.Get<SoundSource>()!.IsPlaying);
        sea.Play(3);
        Assert.False(sea.Moves.IsIn(BoatStateMachine.Tap));
    }

    [Fact]
    public void On_each_trip_one_engine_runs_until_the_garage_opens()
    {
        using var sea = new SeaRig("Tug");
        var boat = sea.Boat;
        for (var trip = 0; trip < 3; trip++)
        {
            sea.PlayUntil(() => boat is { isTouchable: true, boatSounds.startedEngine: true }, seconds: 3);
            Assert.Equal(2, Sounding().Count(source => source.Loops && source.Clip!.Name.Contains("tug", StringComparison.Ordinal)));
            boat.boatSounds!.OnFinish();
            boat.Finish();
            SceneTransition.OnSceneLoadBegin(BoatScenes.Boathouse);
            sea.Play(2);
            Assert.DoesNotContain(Sounding(), source => source.Volume > 0.01f);

            boat.BoatInitialize((100, -1, 0));
            boat.isTouchable = false;
            boat.Run(100, -1);
        }

        IEnumerable<SoundSource> Sounding() => boat.SceneObject.GetAllBelow<SoundSource>().Where(source => source.IsPlaying);
    }

    [Theory]
    [InlineData("Sailboat", -1, true)]
    [InlineData("Sailboat", 2, false)]
    [InlineData("Sailboat", -5, false)]
    [InlineData("Submarine", -5, true)]
    public void Water_is_heard_along_the_hull_where_there_is_some(string boat, float height, bool isHeard)
    {
        using var sea = new SeaRig(boat);
        sea.Body.Enabled = false;
        sea.Boat.Transform.Position = (110, height);
        sea.Play(1);
        Assert.Equal(isHeard, sea.Boat.SceneObject.Child("Water along the hull")!.Get<SoundSource>()!.Volume > 0.05f);
    }

    [Theory]
    [InlineData(6, -1, true, false)]
    [InlineData(-6, -1, true, false)]
    [InlineData(0, -1, false, false)]
    [InlineData(6, 3, false, true)]
    public void It_throws_a_wave_ahead_in_the_water_and_drops_in_the_air(float speed, float height, bool hasWave, bool hasDrops)
    {
        using var sea = new SeaRig();
        var wave = Emitter("Wake/Bow wave");
        for (var i = 0; i < 40; i++)
        {
            sea.Boat.Transform.Position = (110 + speed * i / 60, height);
            sea.Body.Velocity = (speed, 0);
            sea.Frame();
        }
        Assert.Equal((hasWave, hasDrops), (wave.Count > 0, Emitter("Run-off/Drops").Count > 0));
        if (hasWave)
            Assert.Equal(MathF.Sign(speed), MathF.Sign(wave.Transform.LocalPosition.X));

        ParticleEmitter Emitter(string path) => sea.Boat.SceneObject.Child(path)!.Get<ParticleEmitter>()!;
    }

    [Fact]
    public void Ashore_it_rests_and_a_finger_finds_its_whole_hull_but_not_its_sail()
    {
        using var sea = new SeaRig();
        var view = sea.Boat.Get<BoatView>()!;
        var atSea = sea.Boat.Get<PolygonCollider>()!.Points;
        sea.Push();
        sea.Play(2);
        sea.Boat.boatAnimation!.OnEnableComponents(false);
        view.SwitchCollider(isAtSea: false);
        sea.Play(0.5f);
        Assert.Equal("Rest", sea.Moves.Current.StateName);
        Assert.False(view._boatMast!.Enabled);
        Assert.InRange(Height(sea.Boat.Get<PolygonCollider>()!.Points), Height(atSea) + 0.2f, 3);

        view.SwitchCollider(isAtSea: true);
        Assert.True(view._boatMast.Enabled);
        Assert.Equal(atSea, sea.Boat.Get<PolygonCollider>()!.Points);

        static float Height(Vector2[] line) => line.Max(point => point.Y) - line.Min(point => point.Y);
    }
}
