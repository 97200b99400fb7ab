using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>All that moves on a plane, for each way in which it flies.</summary>
internal sealed class PlaneStateMachine
{
    // Objects of every plane, the second below the first. One shows to which side the plane faces, the other sways.
    public const string Facing = "Facing";
    public const string Drawing = "Drawing";

    // Set by PlaneAnimatorSync.
    public const string Flying = "Flying";
    public const string Tap = "Tap";

    /// <summary>In seconds.</summary>
    public const float WhirlRound = 0.2f;

    private const string Still = "Still";
    private const float Blend = 0.35f;
    private const float PastimeRound = 4;

    /// <summary>How far the pupils go from the middle of the eyes.</summary>
    private const float Gaze = 0.12f;

    /// <summary>The ways in which it flies. A round is in seconds.</summary>
    private static readonly (string Name, float Round, Clip Face, AirVehicleFlyingState[] States)[] _ways =
    [
        ("Rests", 4, VehicleFaceAnimations.Calm,
            [AirVehicleFlyingState.None, AirVehicleFlyingState.StartEngine, AirVehicleFlyingState.Idling, AirVehicleFlyingState.Landing]),
        ("Cruises", 3, VehicleFaceAnimations.Hums, [AirVehicleFlyingState.CalmFlying]),
        ("Climbs", 0.9f, VehicleFaceAnimations.Merry, [AirVehicleFlyingState.Climbing, AirVehicleFlyingState.TakeOff]),
        ("Dives", 0.8f, VehicleFaceAnimations.Amazed, [AirVehicleFlyingState.Falling]),
        ("Races", 0.6f, VehicleFaceAnimations.Merry, [AirVehicleFlyingState.Manual]),
        ("Booms", 0.4f, VehicleFaceAnimations.Thrilled, [AirVehicleFlyingState.Turbo]),
    ];

    private static readonly Clip _sways = new("sways", 5,
        Lift(Drawing, ToAndFro(5, 1, -0.09f, 0.09f)), Turn(Drawing, ToAndFro(5, 2, -1.5f, 1.8f)))
    { Loops = true };

    private static readonly Clip _stands = new("stands", 1, Lift(Drawing, (0, 0)), Turn(Drawing, (0, 0)));

    /// <summary>The engine runs, and the plane can hardly wait.</summary>
    private static readonly Clip _shakes = new("shakes", 0.8f,
        Lift(Drawing, ToAndFro(0.8f, 5, 0, 0.022f)), Turn(Drawing, ToAndFro(0.8f, 1, -0.5f, 0.7f)))
    { Loops = true };

    private static readonly ClipItem[] _hops =
    [
        Call<AirVehicleSoundAnimationEvent>(0, static call => call.PlaySound()),
        Lift(Drawing, (0, 0), (0.14f, 0.42f), (0.32f, 0), (0.44f, 0.14f), (0.58f, 0)),
        Turn(Drawing, (0, 0), (0.14f, 9), (0.36f, -4), (0.58f, 0)),
        Show("lids", (0, "happy"), (0.9f, "open")), Show("mouth", (0, "open")),
    ];

    /// <summary>One pair of ends for each way: rests, cruises, climbs, dives, races, booms.</summary>
    public required Swing[] Swings { get; init; }

    /// <summary>What moves on without a pause, in rounds of <see cref="PastimeRound"/> seconds.</summary>
    public ClipItem[] Pastimes { get; init; } = [];

    /// <summary>The angles of the landing gear that is folded away in flight, in degrees to the left.</summary>
    public (float Front, float Rear) Gear { get; init; } = (-90, 90);

    /// <summary>How the engine coughs for a second before it runs.</summary>
    public ClipItem[] Cough { get; init; } =
    [
        Show("blades", (0, "fast"), (0.16f, "still"), (0.34f, "fast"), (0.46f, "still"), (0.62f, "fast"), (0.7f, "still"), (0.8f, "fast")),
    ];

    /// <summary>How the blurred blades tremble, in a round of <see cref="WhirlRound"/> seconds.</summary>
    public ClipItem[] Whirl { get; init; } = [Scale("propeller", ToAndFro(WhirlRound, 2, (1, 1), (1.06f, 0.93f)))];

    /// <summary>The answer to a tap, besides the call and the hop of every plane.</summary>
    public required ClipItem[] Reaction { get; init; }

    public AnimatorMachine ToMachine() => new()
    {
        Parameters =
        [
            Parameter.Trigger("MoveLeft"), Parameter.Trigger("MoveRight"), Parameter.Trigger("FlipLeft"), Parameter.Trigger("FlipRight"),
            Parameter.Bool("Turn"), Parameter.Bool("Chassis", start: true), Parameter.Bool("FlightStatus"),
            Parameter.Int(Flying), Parameter.Trigger(Tap), .. PupilAnimator.Parameters,
        ],
        States = PlaneFacing.States,
        FromAny = PlaneFacing.FromAny,
        Above =
        [
            new("Oscillation", new MachineState("Sways", _sways)),
            new(PlaneTakeoffController.StillLayer, new MachineState(Still, _stands), new MachineState("Shakes", _shakes))
            {
                FromAny =
                [
                    On(Still, AirVehicleFlyingState.None),
                    On("Shakes", AirVehicleFlyingState.StartEngine), On("Shakes", AirVehicleFlyingState.Idling),
                ],
            },
            ByWay("Way", SwingsIn),
            ByWay("Face", way => _ways[way].Face),
            new("Pastimes",
                new MachineState("Pastimes", new Clip("pastimes", PastimeRound, Pastimes) { Loops = true, StaggersStart = true })),
            PlaneGear.Layer(Gear.Front, Gear.Rear),
            Blades(),
            .. PupilAnimator.Layers(Gaze),
            new("Answer", Still, new MachineState(Tap, new Clip("answers", 1.2f, [.. _hops, .. Reaction])) { Transitions = [new(Still)] })
            {
                FromAny = [new(Tap, Tap)],
            },
        ],
    };

    private Clip SwingsIn(int way)
    {
        var (name, round, _, _) = _ways[way];
        return new Clip(name, round, [.. Swings.Select(swing => swing.In(way, round))]) { Loops = true };
    }

    private static Transition On(string state, AirVehicleFlyingState flying, float blend = 0.12f) =>
        new(state, new Condition(Flying, Comparison.Equal, (int)flying)) { Blend = blend };

    private static MachineLayer ByWay(string name, Func<int, Clip> clipOf) =>
        new(name, [.. _ways.Select((way, i) => new MachineState(way.Name, clipOf(i)))])
        {
            FromAny =
            [
                .. from way in _ways
                   from state in way.States
                   select On(way.Name, state, Blend),
            ],
        };

    /// <summary>The layer of the engine and its propeller.</summary>
    private MachineLayer Blades()
    {
        var runs = new Clip("runs", WhirlRound, [Show("blades", (0, "fast")), .. Whirl]) { Loops = true };
        return new("Blades", Still, new MachineState("Starts", new Clip("starts", 1, Cough)), new MachineState("Runs", runs))
        {
            FromAny =
            [
                On(Still, AirVehicleFlyingState.None),
                On("Starts", AirVehicleFlyingState.StartEngine),
                new("Runs", new Condition(Flying, Comparison.Greater, (int)AirVehicleFlyingState.StartEngine)),
            ],
        };
    }
}
