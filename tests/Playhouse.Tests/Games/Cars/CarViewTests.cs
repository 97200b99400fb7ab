using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class CarViewTests
{
    [Fact]
    public void A_car_rests_in_the_garage_and_on_the_map_and_is_free_in_a_race()
    {
        using var kept = new KeptCar();
        var (view, body) = (kept.View, kept.Body);
        var wheel = kept.Drive.wheels[0];
        var exhaust = view.SceneObject.Find("Puffs")!;

        kept.ComeTo("Garage_Standart");
        Assert.Equal((BodyAxes.X, false, false), (body.Frozen, exhaust.Active, view.carAnimator!.Enabled));
        var outline = Assert.Single(view.SceneObject.GetAll<PolygonCollider>()).Points;
        Assert.True(outline.Length > 10);

        kept.ComeTo("Map");
        Assert.Equal((BodyKind.Static, BodyKind.Static), (body.Kind, wheel.Connected!.Kind));

        view.carColliderPoints = [(-1, 0), (1, 0), (0, 1)];
        kept.ComeTo("City");
        Assert.Equal((BodyAxes.None, true, true), (body.Frozen, exhaust.Active, view.carAnimator.Enabled));
        Assert.Equal((BodyKind.Dynamic, BodyKind.Dynamic), (body.Kind, wheel.Connected.Kind));
        Assert.Equal(view.carColliderPoints, view.Get<PolygonCollider>()!.Points);

        wheel.UsesMotor = true;
        wheel.Connected.AngularVelocity = 500;
        kept.ComeTo("Garage_Standart");
        Assert.Equal((false, 0), (wheel.UsesMotor, wheel.Connected.AngularVelocity));
        Assert.Equal(outline, view.Get<PolygonCollider>()!.Points);
        Assert.Empty(kept.Errors);
    }

    [Theory]
    [InlineData("Taxi", WheelPosition.Front, 0, 1.2f)]
    [InlineData("FireEngine", WheelPosition.MiddleRear, 0.5f, 1.8f)]
    [InlineData("Snail", WheelPosition.Rear, 0.25f, 1.2f)]
    public void A_new_wheel_is_as_large_as_it_suits_the_car(string car, WheelPosition position, float percent, float radius)
    {
        using var kept = new KeptCar(car);
        var sprite = Content.Art("cars/wheel-cookie");
        var wheel = new SceneObject("Cookie",
            new SpriteRenderer { Sprite = sprite }, new CircleCollider { Radius = 1.2f }, new DraggableWheel { percentOfScale = percent },
            new SceneObject("Crumbs", new ParticleEmitter { InWorld = false }));

        kept.View.SetWheel(position, wheel);
        kept.View.ChangeWheel("Cookie", position);

        var fitted = kept.View.SceneObject.Child(CarView.GetWheelName(position))!;
        Assert.Equal(radius, fitted.Get<CircleCollider>()!.WorldBounds.Size.X / 2, 0.02f);
        Assert.Same(sprite, fitted.Get<SpriteRenderer>()!.Sprite);
        Assert.True(fitted.GetBelow<ParticleEmitter>()!.InWorld);
        Assert.Equal("Cookie", kept.View.GetWheelKey(position));
    }

    [Fact]
    public void A_position_that_the_car_lacks_stays_empty()
    {
        using var kept = new KeptCar();
        kept.View.SetWheel(WheelPosition.MiddleFront, new SceneObject("Wheel"));
        Assert.Null(kept.View.SceneObject.Child(ConstantsCars.MiddleFrontWheelName));
    }

    [Fact]
    public void Upgrades_are_known_until_they_are_pulled_off()
    {
        using var kept = new KeptCar();
        var view = kept.View;
        foreach (var (key, x) in new[] { ("crown", 1f), ("horn", 2f) })
        {
            var upgrade = new DragableUpgrade { key = key, type = "hats" };
            view.SceneObject.Add(key, at: (x, 3, -1), new CircleCollider(), upgrade);
            view.AddUpgrade(upgrade);
        }

        view.RemoveUpgrade("crown");
        view.SetEnabledUpgradesColliders(false);

        Assert.Equal([new UpgradeModel("horn", "hats", (2, 3, 0))], view.upgrades);
        Assert.Equal((true, false), (IsTouchable("crown"), IsTouchable("horn")));

        bool IsTouchable(string upgrade) => view.SceneObject.Child(upgrade)!.Get<Collider>()!.Enabled;
    }
}
