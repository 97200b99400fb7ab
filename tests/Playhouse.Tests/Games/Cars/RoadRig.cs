using Director;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>A car on a road, without a window. Finger and frames are those of every driver: <c>rig.HoldRight(); rig.Play(3);</c></summary>
internal sealed class RoadRig : Driver, IDisposable
{
    public const float PieceLength = 175;

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });

    /// <param name="car">The name of its template.</param>
    /// <param name="height">Of the road at each x; by default it is level. Each piece is an edge of its own.</param>
    /// <param name="hasStarted">The engine runs, so the car obeys.</param>
    /// <param name="scene">The name of the scene.</param>
    /// <param name="wheels">Their size, as a share of the car's own.</param>
    public RoadRig(string car = "Taxi", Func<float, float>? height = null, int pieces = 8, bool hasStarted = true, bool hasDriver = false,
        string scene = "Road", float wheels = 1)
    {
        Layers.Define();
        foreach (var template in CarTemplates.AsTemplates.Concat(WheelTemplates.AsTemplates))
            template.Register();
        Scenes.Register(scene, () => new Road(car, height ?? (_ => 0), pieces, hasDriver));
        Scenes.Load(scene);
        PlayUntil(() => CarWheel.instance != null);
        Car.SceneObject.Get<CarSounds>()!._startedEngine = hasStarted;
        foreach (var joint in Car.wheels)
            joint.Connected!.Transform.Scale *= wheels;
        // It comes down on its springs.
        Play(1);
    }

    /// <summary>Every car with the smallest and the largest wheels that the garages have.</summary>
    public static TheoryData<string, float> CarsAndWheels =>
        [.. from car in CarTemplates.All from wheels in (float[])[0.9f, 1.2f] select (car.Name, wheels)];

    /// <summary>The height at each x of a road with two hills and a ramp, off which a quick car flies.</summary>
    public static float HillsAndRamp(float x) => x switch
    {
        < 60 => 0,
        < 410 => 5 - 5 * MathF.Cos((x - 60) / 175 * MathF.Tau),
        < 440 => (x - 410) * 0.2f,
        _ => 0,
    };

    public CarWheel Car => CarWheel.instance!;

    public Body Body => Car.rb2d;

    /// <summary>The pixel at which a finger takes it.</summary>
    public Vector2 OnCar => Camera.Main!.ToScreen(Body.Position);

    public IEnumerable<string> Errors => _host.Errors;

    /// <summary>The finger at the picture's right edge.</summary>
    public void HoldRight() => Press((Screen.Width - 10, 200));

    public void HoldLeft() => Press((10, 200));

    /// <summary>Gives it other wheels, from front to rear. The last one is for all that are left.</summary>
    public void Fit(params string[] wheels)
    {
        foreach (var (i, joint) in Car.wheels.Index())
        {
            var name = wheels[Math.Min(i, wheels.Length - 1)];
            var wheel = Templates.Find($"Cars/Wheels/{name}")!.Make(Scenes.Active.Root);
            joint.Connected!.Get<WheelDropCell>()!.OnDrop(wheel.Transform, name);
        }
        Play(3);
        // As a race does.
        foreach (var joint in Car.wheels)
            joint.Connected!.Frozen = BodyAxes.None;
    }

    /// <summary>Lays the pieces of a race in place of its own road, with one set of toys each. The car stands at their begin.</summary>
    /// <returns>Tell it where the car is: it wakes and sleeps them.</returns>
    public PieceRow Lay(IReadOnlyList<RoadPiece> pieces)
    {
        var root = Scenes.Active.Root;
        LoadArt([.. RaceKind.Day.RoadFolders, "shared/particles"]);
        while (Scenes.Find(ConstantsCars.Road) is { } road)
            road.DestroyNow();
        Car.Transform.Position = (10, 5);
        SceneObject[] laid = [.. pieces.Select((piece, i) => piece.AsTemplate(RoadStyle.Day).Make((i * PieceLength, 0), parent: root))];
        foreach (var piece in laid)
            piece.Get<TrackPiece>()!.Initialize();
        Play(1);
        var row = new PieceRow(laid, start: 0, PieceLength);
        row.Follow(0);
        return row;
    }

    /// <summary>Tells after each physics step, for as many seconds.</summary>
    public void Watch(float seconds, Action step)
    {
        var watcher = Scenes.Active.Root.Add(new StepWatcher { Step = step });
        Play(seconds);
        watcher.DestroyComponentNow();
        // The host goes on after a component's exception.
        Assert.Empty(Errors);
    }

    /// <summary>Sets it down elsewhere on a level road, and waits until it stands.</summary>
    public void PutCar(float x)
    {
        Car.Transform.Position = (x, 4);
        Body.Velocity = default;
        Play(0.7f);
    }

    /// <summary>Loads the drawings of what a test puts on the road, which stay as long as the scene.</summary>
    public void LoadArt(params string[] folders)
    {
        var art = Content.Load(folders).BoundTo(Scenes.Active.Root);
        PlayUntil(() => art.Done);
    }

    public void Dispose() => _host.Dispose();

    private sealed class StepWatcher : Component
    {
        public required Action Step { get; init; }

        protected override void OnStep() => Step();
    }

    private sealed class Road(string car, Func<float, float> height, int pieces, bool hasDriver) : SceneDefinition
    {
        protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

        protected override void Build(SceneObject root)
        {
            var following = new FollowingCamera { Distance = 30, Offset = (14, 5), Damping = (0.2f, 1), SoftZone = (0.5f, 0.7f) };
            root.Add("Camera", new Camera { IsPerspective = true }, following, new CameraTrack { virtualCamera = following });
            for (var piece = 0; piece < pieces; piece++)
                root.Add("Road", at: (piece * PieceLength, 0), Edge(piece)).Tag = ConstantsCars.Road;
            foreach (var x in (float[])[0, pieces * PieceLength])
                root.Add("Wall", at: (x, 20), new BoxCollider { Size = (2, 200), Friction = 0 });
            var made = root.Add(Templates.Find($"Cars/{car}")!.MakeAsleep(), at: (20, height(20) + 4));
            if (hasDriver)
                made.Child(ConstantsCars.Hero)!.Add(DriverTemplates.AsTemplates.First().Make());
        }

        private EdgeCollider Edge(int piece) => new()
        {
            Points = [.. Enumerable.Range(0, 176).Select(i => new Vector2(i, height(piece * PieceLength + i)))],
            Friction = 1,
        };
    }
}
