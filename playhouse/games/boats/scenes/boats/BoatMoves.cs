namespace Playhouse.Games.Boats;

/// <summary>All that moves on one boat, each by what she does. What a boat leaves out rests.</summary>
internal sealed class BoatMoves
{
    // The names by which BoatsAnimation and BoatCourse tell how she moves.
    public const string Bottom = "Bottom";
    public const string Air = "Air";
    public const string AirFast = "AirFast";
    public const string Reverse = "Reverse";
    public const string FastMoving = "FastMoving";
    public const string Moving = "Moving";
    public const string LowMoving = "LowMoving";
    public const string Tap = "Tap";

    private const float Blend = 0.35f;

    public required Clip Rest { get; init; }

    /// <summary>Each with its parameter. The first that is set holds.</summary>
    public required (string Way, Clip Clip)[] Ways { get; init; }

    /// <summary>Over 0..1 with the wind: a slack sail, and a full one.</summary>
    public ClipItem[] Wind { get; init; } = [];

    /// <summary>Of one round, in which propellers turn; at rest they all but stand.</summary>
    public ClipItem[] Motor { get; init; } = [];

    /// <summary>How far the pupils go from the middle of the eyes.</summary>
    public float Gaze { get; init; } = 0.12f;

    public required BoatFace Face { get; init; }

    /// <summary>To a finger that taps her.</summary>
    public required Clip Answer { get; init; }

    public AnimatorMachine ToMachine()
    {
        var way = Layer("Way", Rest, Ways);
        return new AnimatorMachine
        {
            Parameters =
            [
                .. ((string[])[Bottom, Air, AirFast, Reverse, FastMoving, Moving, LowMoving]).Select(name => Parameter.Bool(name)),
                Parameter.Trigger(Tap),
                Parameter.Bool("NoSound", start: true),
                Parameter.Float("Wind", BoatCourse.Breeze),
                Parameter.Float("Pace"),
                Parameter.Float("LookAcross", 0.5f),
                Parameter.Float("LookUp", 0.5f),
            ],
            States = way.States,
            FromAny = way.FromAny,
            Above =
            [
                Layer("Face", Face.Calm, Face.Ways),
                new("Wind", new MachineState("Wind", new Clip("wind", 1, Wind)) { Follows = "Wind" }),
                new("Motor", new MachineState("Motor", new Clip("motor", 0.35f, Motor) { Loops = true }) { SpeedParameter = "Pace" }),
                // The second one writes the height alone.
                new("Eyes across", new MachineState("Across", new Clip("across", 1, Clip.Move("pupil", (0, -Gaze, 0), (1, Gaze, 0)))) { Follows = "LookAcross" }),
                new("Eyes up", new MachineState("Up", new Clip("up", 1, Clip.Lift("pupil", (0, -Gaze), (1, Gaze)))) { Follows = "LookUp" }),
                new("Answer", "still", new MachineState("Answer", Answer) { Transitions = [new("still")] }) { FromAny = [new("Answer", Tap)] },
            ],
        };
    }

    private static MachineLayer Layer(string name, Clip rest, (string Way, Clip Clip)[] ways)
    {
        var names = Array.ConvertAll(ways, way => way.Way);
        return new(name, [new("Rest", rest), .. ways.Select(way => new MachineState(way.Way, way.Clip))])
        {
            // Each only while none before it holds, or two would take turns.
            FromAny =
            [
                .. names.Select((way, i) => new Transition(way, [way, .. Not(names[..i])]) { Blend = Blend }),
                new Transition("Rest", Not(names)) { Blend = Blend },
            ],
        };
    }

    private static Condition[] Not(string[] ways) => [.. ways.Select(way => (Condition)$"!{way}")];
}
