/*
 * Plays the fitting of wheels and upgrades with a simulated finger, in the small garage that
 * FittingRoom builds. Nearly every test starts with OpenWith, which sets the module, opens the
 * scene and waits until the car stands ready. Parts are then found by key or platform, dragged in
 * world or screen coordinates, and given time to settle. The checks compare the car's sprites and
 * upgrade keys with those from before, count the parts in the scene, and often end with
 * AssertCarRests. Drag is a whole gesture, while Carry leaves the finger down until a release.
 */
using Playhouse.Games.Cars;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Games.Cars;

public sealed class FittingTests : GameTests
{
    private static CarView Car => CarView.instance!;

    private static IEnumerable<string> Upgrades => Car.upgrades.Select(upgrade => upgrade.key);

    /// <summary>
    /// The last column is the scale that the fitted wheel ends with. It depends on the car as well
    /// as the wheel: monster grows to 1.2 on the taxi but stays at 1 on the digger.
    /// </summary>
    [Theory]
    [InlineData("Cars/Taxi", "FrontWheel", "monster", 1.2f)]
    [InlineData("Cars/Taxi", "RearWheel", "snail", 0.9f)]
    [InlineData("Cars/FireEngine", "MiddleRearWheel", "cookie", 1)]
    [InlineData("Cars/Digger", "FrontWheel", "monster", 1)]
    public void A_wheel_changes_the_one_that_it_is_let_go_over(string car, string place, string wheel, float size)
    {
        OpenWith(car);
        // The snapshot must be taken before the drag, as it is what shows that only one wheel
        // changed.
        var (fitted, before) = (Car.SceneObject.Child(place)!, Snapshot());

        Running.Drag(On(Wheel(wheel)), Below(fitted));
        Running.Play(3);

        Assert.Equal(Content.Art($"cars/wheel-{wheel}"), fitted.Get<SpriteRenderer>()!.Sprite);
        Assert.Equal(wheel, Car.GetWheelKey(fitted.Get<WheelDropCell>()!.wheelPosition));
        Assert.Equal(size, fitted.Transform.Scale.X, 0.001f);
        // Pairs the sprites joint by joint. Exactly one pair may differ, so a wheel that changed
        // its neighbour as well would fail.
        Assert.Single(before.Zip(Snapshot()), pair => pair.First != pair.Second);
        Assert.All(Pictures(), picture => Assert.Equal(1, picture.Color.A));
        // The platform must still offer the same wheel, so that it can be taken for another axle.
        Assert.True(Wheel(wheel).ActiveInTree);
        AssertCarRests();
    }

    [Fact]
    public void A_wheel_that_is_not_brought_to_the_car_changes_nothing()
    {
        OpenWith("Cars/Taxi");
        var (before, front) = (Snapshot(), Car.SceneObject.Child("FrontWheel")!);

        Running.Carry(On(Wheel("ball")), Below(front));
        Running.Play(0.5f);
        // While a new wheel hovers over it, the fitted one is hidden by its alpha. Each way of
        // breaking off the drag has to bring it back.
        Assert.Equal(0, front.Get<SpriteRenderer>()!.Color.A);
        Running.Move((960, 900));
        Running.Release();
        Running.Play(0.5f);
        Running.Carry(On(Wheel("cookie")), Below(front));
        // Losing the focus ends the drag even though the finger is still over the car. The release
        // that follows comes too late to fit the wheel.
        Running.Host.Host.Focus(false);
        Running.Host.Host.Focus(true);
        Running.Release();
        Running.Play(2.5f);

        Assert.Equal(before, Snapshot());
        Assert.All(Pictures(), picture => Assert.Equal(1, picture.Color.A));
        // One wheel for each platform: a drag that was broken off must neither lose its wheel nor
        // leave a copy.
        Assert.Equal(9, Scenes.FindAll<DraggableWheel>(Search.All).Count);
    }

    [Fact]
    public void An_upgrade_sticks_where_it_is_let_go_and_comes_off_again()
    {
        OpenWith("Cars/Taxi");
        var rocket = Offered("Default");

        Running.Drag(On(rocket.SceneObject), At((0, 0)));
        Running.Play(1);
        Assert.Equal([rocket.key], Upgrades);
        Assert.Equal(Car.SceneObject.Child("Upgrades"), rocket.SceneObject.Parent);
        // Anything from -1.2 to -0.4 will do, since the upgrade need not rest exactly where the
        // finger let go.
        Assert.Equal(-0.8f, rocket.Transform.Position.Y, 0.4f);

        Running.Play(1);
        // A second later the platform has refilled, and with another upgrade, since this one is on
        // the car.
        Assert.NotEqual(rocket.key, Offered("Default").key);
        // A screen position far to the right of the car. Let go there, the upgrade is removed and
        // destroyed, not put back on the car.
        Running.Drag(On(rocket.SceneObject), (1800, 500));
        Running.Play(2);
        Assert.Empty(Upgrades);
        Assert.True(rocket.IsGone);
        AssertCarRests();
    }

    [Fact]
    public void The_car_carries_two_balloons_and_the_third_pushes_the_first_one_off()
    {
        OpenWith("Cars/Taxi");
        var taken = new List<DragableUpgrade>();
        // Four parts are hung up and only one may come off, so the test relies on the platform
        // giving three balloons and one other part. The pause lets it refill before the next is
        // taken.
        foreach (var x in (float[])[-2, -1, 0, 1])
        {
            taken.Add(Offered("Balloon"));
            Running.Drag(On(taken[^1].SceneObject), At((x, 1)));
            Running.Play(2.5f);
        }

        // What else hangs there may stay.
        var first = taken.First(upgrade => upgrade.isBalloon);
        // Compares the order too: the remaining upgrades keep the order in which they were hung
        // up.
        Assert.Equal(taken.Except([first]).Select(upgrade => upgrade.key), Upgrades);
        // The key of the balloon that was pushed off is free again and is the next to be offered.
        Assert.Equal(first.key, Offered("Balloon").key);
    }

    [Fact]
    public void Of_hats_and_horns_the_car_wears_one_also_in_later_garages()
    {
        OpenWith("Cars/Taxi");
        var hat = Offered("Disposable");
        Running.Drag(On(hat.SceneObject), At((0, 0)));
        Running.Play(2);
        Assert.Null(TryFindOffered("Disposable"));

        // Opens the same garage anew. The hat stays the same object on the car, and the new
        // platform has to notice it and remain empty.
        Running.JumpTo(FittingRoom.Key);
        Running.Play(2);
        Assert.Equal([hat.key], Upgrades);
        Assert.Null(TryFindOffered("Disposable"));

        Running.Drag(On(hat.SceneObject), (1800, 500));
        Running.Play(2);
        Assert.NotNull(TryFindOffered("Disposable"));
    }

    [Fact]
    public void A_garage_that_is_left_in_mid_drag_leaves_the_car_whole_and_nothing_behind()
    {
        OpenWith("Cars/Taxi");
        var rocket = Offered("Default");
        Running.Drag(On(rocket.SceneObject), At((0, 0)));
        Running.Play(2);

        // The finger is still down when the scene changes. An upgrade in mid-drag counts as taken
        // off, so it must vanish and not travel on with the car.
        Running.Carry(On(rocket.SceneObject), (1700, 600));
        Running.JumpTo(FittingRoom.Key);
        Running.ReleaseAll();
        Running.Play(2);
        Assert.Empty(Upgrades);
        Assert.True(rocket.IsGone);

        // The same with a wheel, left for another scene: the fitted wheel was hidden under the
        // hovering one and must be visible when the car comes back.
        Running.Carry(On(Wheel("ball")), Below(Car.SceneObject.Child("FrontWheel")!));
        Running.Play(0.2f);
        Running.Register("Map");
        Running.JumpTo("Map");
        Running.ReleaseAll();
        Running.JumpTo(FittingRoom.Key);
        Running.Play(2);
        Assert.All(Pictures(), picture => Assert.Equal(1, picture.Color.A));
        Assert.Equal(9, Scenes.FindAll<DraggableWheel>(Search.All).Count);
    }

    [Theory]
    [InlineData("Cars/TigerTruck")]
    [InlineData("Cars/SkiCar")]
    [InlineData("Cars/Snail")]
    [InlineData("Cars/Mixer")]
    [InlineData("Cars/Digger")]
    [InlineData("Cars/Aquarium")]
    public void However_often_it_is_tapped_the_car_leans_and_hops_and_never_turns_over(string car)
    {
        OpenWith(car);
        var (place, height, lean) = (Car.Transform.Position, 0f, 0f);
        for (var i = 0; i < 30; i++)
        {
            Running.Tap(At(Car.Transform.Position));
            Running.Play(0.1f);
            height = MathF.Max(height, Car.Transform.Position.Y - place.Y);
            // AngleBetween measures from upright, so a slight lean to the other side counts as a
            // few degrees and not as nearly 360.
            lean = MathF.Max(lean, MathF.Abs(Calc.AngleBetween(0, Car.Transform.Angle)));
        }
        // The lower bounds prove that the taps do something, the upper ones that thirty quick taps
        // do not add up.
        Assert.InRange(height, 0.1f, 0.5f);
        Assert.InRange(lean, 3, 7);
        Running.Play(2);
        AssertCarRests();
    }

    [Fact]
    public void On_the_road_upgrades_lie_on_their_own_layer()
    {
        OpenWith("Cars/Taxi");
        var rocket = Offered("Default").SceneObject;
        Running.Drag(On(rocket), At((0, 0)));
        Running.Play(1);
        Running.Register("City");

        Running.JumpTo("City");

        Assert.Equal("Upgrades", ObjectLayers.NameOf(rocket.Layer));
    }

    [Fact]
    public void A_car_on_skis_is_offered_skis_which_lean_until_they_are_taken()
    {
        OpenWith("Cars/Taxi");
        // Set before the loader exists, because the loader picks between its wheel and its ski by
        // the car.
        Car.isSkiingCar = true;
        Templates.Register("Ski", () => new("Ski", new SpriteRenderer(), new SortingGroup(),
            new BoxCollider { Size = (3, 3), IsTrigger = true }, new DraggableWheel { wheelReference = "Ski", isSkiing = true }));
        var platform = Scenes.Active.Root.Add("Platform", at: (7, 0), new WheelPlatform());
        platform.Add(new SkiingOrWheelLoader { loadObjects = [new(platform, wheel: "Cars/Wheels/taxi", skiing: "Ski")] });
        Running.Play(0.1f);
        var ski = platform.Child(0);
        Assert.Equal(30, ski.Transform.Angle, 0.01f);

        Running.Carry(On(ski), (1600, 800));
        Running.Play(2);

        Assert.Equal(0, ski.Transform.Angle, 0.01f);
        // Child 0 is now a fresh ski that leans at 30 degrees, while the one in hand has
        // straightened to 0.
        Assert.Equal(30, platform.Child(0).Transform.Angle, 0.01f);
    }

    [Fact]
    public void A_garage_wears_the_dress_of_its_world()
    {
        OpenWith("Cars/Taxi");
        // The world is chosen before the activator is added, which then switches the matching
        // element on and the other off.
        UserPreferences.Instance.GarageName = IslandType.Monstertrucks;
        SceneObject workshop = Scenes.Active.Root.Add("Workshop"), arena = Scenes.Active.Root.Add("Arena");

        Scenes.Active.Root.Add(new GarageActivator
        {
            elements = [new(IslandType.Standart, workshop), new(IslandType.Monstertrucks, arena)],
        });
        Running.Play(0.1f);

        Assert.Equal((false, true), (workshop.Active, arena.Active));
    }

    [Theory]
    [InlineData("", "Car is null in Garage")]
    [InlineData("Cars/Taxi", "Cars/Nobody")]
    public void Without_a_car_or_a_driver_the_garage_opens_all_the_same(string car, string error)
    {
        // The driver's key is unknown in both rows. Without a car only the missing car is
        // reported, which is why a single error is expected at the end.
        OpenWith(car, driver: "Cars/Nobody");

        Assert.Contains(Running.Host.Errors, text => text.Contains(error));
        Assert.False(GlobalSceneManager.IsChangingScenes);
        // Parts must remain draggable with no car to receive them, and may not add a second error.
        Running.Drag(On(Wheel("ball")), (960, 500));
        Running.Drag(On(Offered("Default").SceneObject), (960, 500));
        Running.Play(2);
        Assert.Single(Running.Host.Errors);
    }

    [Fact]
    public void Whatever_many_fingers_do_no_part_is_lost_or_doubled()
    {
        OpenWith("Cars/Taxi");

        Running.Storm(1500);
        // Parts still in flight need this time to reach the car or go back before they are
        // counted.
        Running.Play(4);

        Assert.Equal(9, Scenes.FindAll<DraggableWheel>(Search.All).Count);
        var upgrades = Scenes.FindAll<DragableUpgrade>(Search.All);
        Assert.Equal(upgrades.Count, upgrades.DistinctBy(upgrade => upgrade.key).Count());
        // Every upgrade has to be in one of two places: below the car, where the car's own list
        // must agree, or below a platform.
        var onCar = upgrades.Where(upgrade => upgrade.SceneObject.GetAbove<CarView>() != null).ToHashSet();
        Assert.Equal(Car.draggableUpgrades.ToHashSet(), onCar);
        Assert.All(upgrades.Except(onCar), upgrade => Assert.NotNull(upgrade.SceneObject.GetAbove<UpgradePlatform>()));
        AssertCarRests();
        AssertNothingFailed();
    }

    [Fact]
    public void Carrying_a_part_makes_no_garbage()
    {
        OpenWith("Cars/Taxi");
        foreach (var part in (SceneObject[])[Wheel("ball"), Offered("Default").SceneObject])
        {
            // Picking the part up happens outside the measurement, as only the steady movement has
            // to be free of allocations. Each measured step moves on by 3 pixels, so none is a
            // repeat of the last position.
            Running.Carry(On(part), (900, 300));
            var x = 900;
            AssertNoSteadyGarbage(1, () => Running.Send(PointerInputKind.Move, (x += 3, 300)));
            Running.Release();
            Running.Play(1);
        }
    }

    /// <summary>
    /// The games must be set before the scene opens. Without a driver the module's own default is
    /// used; the wait lets the car settle before a test notes its place.
    /// </summary>
    private void OpenWith(string car, string? driver = null)
    {
        Running.Games = [driver == null ? FittingRoom.Module(car) : FittingRoom.Module(car, driver)];
        Open(FittingRoom.Key);
        Running.Play(2.5f);
    }

    /// <summary>
    /// Looks for the wheel below each platform, so one in the hand or on the car is not found.
    /// Single throws if no platform or more than one offers that key.
    /// </summary>
    private static SceneObject Wheel(string name) =>
        Scenes.FindAll<WheelPlatform>().Select(platform => platform.SceneObject.GetBelow<DraggableWheel>(Search.All)!)
            .Single(wheel => wheel.wheelKey == name).SceneObject;

    private static DragableUpgrade Offered(string type) => TryFindOffered(type)!;

    /// <summary>
    /// Null when the platform stands empty, which tests use to see that nothing is offered. Offered
    /// is for those that count on a part.
    /// </summary>
    private static DragableUpgrade? TryFindOffered(string type) =>
        UpgradeDepartment.Instance!.GetUpgradesPlatform(type)!.SceneObject.GetBelow<DragableUpgrade>(Search.All);

    /// <summary>
    /// Aims at the middle of the collider, because a part's own position may lie outside the area
    /// that can be touched.
    /// </summary>
    private static Director.Place On(SceneObject part) => At(part.Get<Collider>()!.WorldBounds.Center);

    /// <summary>Where the finger must be for a part to hover over something.</summary>
    private static Director.Place Below(SceneObject thing) => At(thing.Transform.Position - (0, 1, 0));

    private static IEnumerable<SpriteRenderer> Pictures() => Car.SceneObject.GetAllBelow<SpriteRenderer>();

    /// <summary>
    /// Keeps the order of the joints, so two snapshots can be compared place by place.
    /// </summary>
    private static Sprite?[] Snapshot() => [.. Car.Get<CarWheel>()!.wheels.Select(joint => joint.Connected!.Get<SpriteRenderer>()!.Sprite)];

    /// <summary>
    /// Watches for a second, as a car that still rocks could be in the right place at one moment.
    /// It must also stand at x 0 and lean no more than 8 degrees.
    /// </summary>
    private void AssertCarRests()
    {
        var (car, place) = (Car.Transform, Car.Transform.Position);
        Watch(1, () => Assert.True(Vector3.Distance(place, car.Position) < 0.01f, $"It moved from {place} to {car.Position}"));
        Assert.Equal(0, place.X, 0.01f);
        Assert.InRange(Calc.AngleBetween(0, car.Angle), -8, 8);
    }
}
