/*
 * Drives one kept car through the garage, the show scene and the race scene, and checks what moves
 * along with it. KeptCar holds the car over the changes of scene, and ComeTo tells its components
 * of each new scene, whereupon they switch between race and rest. Most tests take away gravity or
 * the body itself, as the scenes are empty and the car would fall.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What moves on a car, and follows how it moves.</summary>
public sealed class CarMotionTests
{
    /// <summary>
    /// The same torque must tilt the car by 2 to 17 degrees in the garage, and hardly at all in
    /// OutDoorHD.
    /// </summary>
    [Theory]
    [InlineData("Garage_Standart", -17, -2)]
    [InlineData("OutDoorHD", -0.1f, 0.1f)]
    public void A_car_on_show_hops_and_leans_in_its_place(string scene, float least, float most)
    {
        using var kept = new KeptCar();
        kept.ComeTo(scene);
        // The floor's top is at -3. The car drops onto it and settles for 1.5 s before its place
        // of rest is noted.
        Scenes.Active.Root.Add("Floor", at: (0, -4), new BoxCollider { Size = (40, 2) });
        kept.Play(1.5f);
        var car = kept.View.Transform;
        var simulator = car.Get<CarMovementSimulator>()!;
        simulator.garageForwardTorque = -1700;
        simulator.Initialize();
        var rest = car.Position;

        simulator.SimulateSelection();
        kept.Play(0.15f);
        Assert.InRange(car.Position.Y - rest.Y, 0.1f, 0.5f);
        kept.Play(1);
        Assert.Equal(rest.Y, car.Position.Y, 0.01f);

        simulator.TorqueConstant(CarSimulationDirection.Front);
        kept.Play(0.25f);
        simulator.StopConstantTorque();
        Assert.InRange(Calc.AngleBetween(0, car.Angle), least, most);
        kept.Play(1.5f);
        // The place across must be exactly the old one, while the angle is rounded to whole
        // degrees.
        Assert.Equal((rest.X, 0), (car.Position.X, MathF.Round(Calc.AngleBetween(0, car.Angle))));
    }

    [Fact]
    public void Exhaust_and_face_follow_the_speed_in_races_alone()
    {
        using var kept = new KeptCar();
        var car = kept.View.SceneObject;
        var smoke = car.Add("Trail", new ParticleEmitter());
        car.Add(new ParticleSpeed { particle = [smoke.Get<ParticleEmitter>()!], coefficientOfLifetime = 60 });
        car.Add(new CarVelocityAnimation());
        car.Add(new CarAnimationBool());
        Assert.False(smoke.Active);

        kept.ComeTo("City");
        // With its body off the car neither falls nor slows down, and the components read a steady
        // speed of 24.
        kept.Body.Enabled = false;
        kept.Body.Velocity = (24, 0);
        kept.Play(3);
        var emitter = smoke.Get<ParticleEmitter>()!;
        Assert.Equal((0.6f, 48, 5), (MathF.Round(emitter.Life.From, 2), MathF.Round(emitter.Rate), emitter.RatePerUnit));
        Assert.Equal((0.8f, true), (kept.View.carAnimator!.GetFloat("Velocity"), kept.View.carAnimator.GetBool("IsMoving")));

        kept.ComeTo("Garage_Standart");
        Assert.False(smoke.Active);
    }

    [Fact]
    public void Its_aerial_sways_in_races_and_stands_upright_in_the_garage()
    {
        using var kept = new KeptCar();
        var aerial = kept.View.SceneObject.Child("Aerial")!.Transform;
        var upright = aerial.LocalRotation;
        // Both scenes come twice, so that the aerial must also come to rest after a race and sway
        // again after the garage.
        foreach (var scene in (string[])["Garage_Standart", "City", "Garage_Standart", "City"])
        {
            kept.ComeTo(scene);
            kept.Body.GravityFactor = 0;
            kept.Play(0.1f);
            // As hard as a wall can hit it.
            kept.Body.Velocity = (50, 0);
            kept.Play(0.1f);
            // In the garage the aerial must not turn at all, even though the body got the same
            // jolt.
            Assert.Equal(scene == "City", aerial.LocalRotation != upright);
            kept.Play(4);
            Assert.Equal(upright.Z, aerial.LocalRotation.Z, 0.1f);
        }
    }

    [Theory]
    [InlineData("Taxi", 170)]
    [InlineData("Ghost", 170)]
    public void Its_aerial_springs_upright_again_however_it_was_thrown(string car, float angle)
    {
        using var kept = new KeptCar(car);
        kept.ComeTo("City");
        kept.Body.GravityFactor = 0;
        var aerial = kept.View.SceneObject.Child("Aerial")!.Get<Body>()!;
        kept.Play(0.1f);
        // Nearly upside down, the hardest way back.
        aerial.Angle = angle;
        kept.Play(5);
        // Measured against the body, which may have turned itself. The aerial may still be off by
        // 15 degrees.
        Assert.Equal(0, Calc.AngleBetween(kept.Body.Angle, aerial.Angle), 15f);
    }
}
