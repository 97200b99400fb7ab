using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

public sealed class MooredBoatTests : IDisposable
{
    private static readonly SoundClip _silence = SoundClip.FromSamples("silence", new float[10], rate: 1000);

    private readonly TestHost _host = new();
    private readonly WaterSurface _water = new() { Size = (60, 4), Buoyancy = 0, Swell = 0 };
    private readonly SceneObject _berth;
    private readonly Transform _boat;
    private readonly MooredBoat _mooring;

    public MooredBoatTests()
    {
        _host.Root.Add("Water", _water);
        _berth = _host.Root.Add("Berth");
        _boat = _berth.Add("Boat").Transform;
        _mooring = _berth.Add(new MooredBoat { _boat = _boat, _water = _water, _creak = _silence, _splash = _silence });
        _host.Play(0.2f);
    }

    private float Lean => MathF.IEEERemainder(_boat.Angle, 360);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_leans_back_as_the_row_starts_and_comes_to_rest_with_it()
    {
        var leans = new List<float>();
        for (var i = 0; i < 30; i++)
        {
            _berth.Transform.Position -= (0.3f, 0);
            _host.Frame();
            leans.Add(Lean);
        }
        Assert.InRange(leans.Max(MathF.Abs), 3, 15);
        AssertRests();
    }

    [Fact]
    public void A_wave_lifts_it()
    {
        _water.Wave((5, 0), width: 3, speed: 4);
        var highest = 0f;
        for (var i = 0; i < 90; i++)
        {
            _host.Frame();
            highest = MathF.Max(highest, _boat.LocalPosition.Y);
        }
        Assert.InRange(highest, 0.03f, 1);
        AssertRests();
    }

    [Fact]
    public void It_hops_out_of_the_water_and_falls_back_with_a_wave()
    {
        _mooring.Hop();
        _host.Play(0.25f);
        Assert.InRange(_boat.LocalPosition.Y, 0.6f, 1.5f);
        _host.Play(0.5f);
        Assert.True(MathF.Abs(_water.HeightAt(0)!.Value) > 0.02f);
        AssertRests();
    }

    private void AssertRests()
    {
        _host.Play(12);
        Assert.Equal(0, _boat.LocalPosition.Length, 0.05f);
        Assert.Equal(0, Lean, 0.5f);
    }
}
