using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class GhostCarTests : IDisposable
{
    private readonly KeptCar _kept = new("Ghost");

    private SceneObject Car => _kept.View.SceneObject;

    public void Dispose() => _kept.Dispose();

    [Fact]
    public void Its_face_follows_the_speed_and_stays_thrilled_until_it_almost_stands()
    {
        _kept.ComeTo("City");
        // Nothing slows it down.
        _kept.Body.Enabled = false;
        foreach (var (speed, face) in (ReadOnlySpan<(float, string)>)
            [(0, "calm"), (2, "calm"), (2.5f, "happy"), (-10, "happy"), (30, "fast"), (10, "fast"), (2.5f, "fast"), (1, "calm")])
        {
            _kept.Body.Velocity = (speed, 0);
            _kept.Play(0.7f);
            Assert.Equal((speed, $"face.{face}"), (speed, Car.Get<Figure>()!.Shown("face")));
        }
    }

    [Fact]
    public void Its_lamps_shine_in_races_alone_and_the_pumpkin_stays_on_its_wire()
    {
        var lights = Car.Get<Figure>()!.Part("lights");
        var wire = Car.GetBelow<AntennaBody>()!.Get<LineRenderer>()!;
        foreach (var scene in (string[])["OutDoorHD", "Garage_Standart", "City", "Garage_Standart"])
        {
            _kept.ComeTo(scene);
            _kept.Body.GravityFactor = 0;
            _kept.Body.Velocity = (40, 0);
            _kept.Play(0.2f);
            Assert.Equal(scene == "City", lights.Active);
            Assert.Equal(Car.Find("Top")!.Transform.Position, wire.Points[0]);
            Assert.Equal(1.6f, Vector3.Distance(wire.Points[0], wire.Points[1]), 0.1f);
        }
        Assert.Empty(_kept.Errors);
    }
}
