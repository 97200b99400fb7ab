using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>All that moves on a boat, for each way in which the boat itself moves.</summary>
internal sealed class BoatStateMachine
{
    // Set by BoatsAnimation; the numbers are set by BoatAnimatorSync.
    public const string Moving = "Moving";
    public const string LowMoving = "LowMoving";
    public const string FastMoving = "FastMoving";
    public const string Reverse = "Reverse";
    public const string Air = "Air";
    public const string AirFast = "AirFast";
    public const string Bottom = "Bottom";
    public const string Tap = "Tap";

    private const string Rest = "Rest";
    private const string Still = "Still";
    private const float Blend = 0.35f;

    /// <summary>The last one that is set holds. A round is in seconds.</summary>
    public static readonly (string Name, float Round)[] Ways =
        [(Rest, 4), (Moving, 2), (FastMoving, 0.6f), (Reverse, 1), (Air, 0.7f), (Bottom, 3)];

    public required Swing[] Swings { get; init; }

    /// <summary>What a resting boat does besides, in rounds of <see cref="RestRound"/> seconds.</summary>
    public ClipItem[] AtRest { get; init; } = [];

    public float RestRound { get; init; } = Ways[0].Round;

    /// <summary>What the wind moves, from the slack sail at 0 to the full one at 1.</summary>
    public ClipItem[] Wind { get; init; } = [];

    public string[] Propellers { get; init; } = [];

    /// <summary>How far the pupils go from the middle of the eyes.</summary>
    public float Gaze { get; init; } = 0.12f;

    public BoatFace Face { get; init; } = BoatFace.Usual;

    /// <summary>The answer to a tap.</summary>
    public required Clip Reaction { get; init; }

    public AnimatorMachine ToMachine()
    {
        var way = Layer("Way", [.. Ways.Select((way, i) => (way.Name, ClipOf(i)))]);
        return new AnimatorMachine
        {
            Parameters =
            [
                .. ((string[])[Moving, LowMoving, FastMoving, Reverse, Air, AirFast, Bottom]).Select(name => Parameter.Bool(name)),
                Parameter.Trigger(Tap),
                Parameter.Bool(BoatSoundOnWater.SilenceParameter, start: true),
                Parameter.Float(BoatAnimatorSync.WindParameter, BoatAnimatorSync.Breeze),
                Parameter.Float(BoatAnimatorSync.PaceParameter),
                .. PupilAnimator.Parameters,
            ],
            States = way.States,
            FromAny = way.FromAny,
            Above =
            [
                Layer("Face", [(Rest, Face.Calm), .. Face.Moods]),
                Following(BoatAnimatorSync.WindParameter, Wind),
                new("Motor", new MachineState("Motor", Turning(Propellers)) { SpeedParameter = BoatAnimatorSync.PaceParameter }),
                .. PupilAnimator.Layers(Gaze),
                new("Answer", Still, new MachineState(Tap, Reaction) { Transitions = [new(Still)] }) { FromAny = [new(Tap, Tap)] },
            ],
        };
    }

    private Clip ClipOf(int way)
    {
        var round = way == 0 ? RestRound : Ways[way].Round;
        var swings = Swings.Select(swing => swing.In(way, round));
        return new Clip(Ways[way].Name, round, [.. swings, .. way == 0 ? AtRest : []]) { Loops = true };
    }

    private static Clip Turning(string[] propellers)
    {
        const float Round = 0.35f;
        var turns = propellers.Select(part => Clip.Turn(part, Key.Linear(0, 0), Key.Linear(Round, -360)));
        return new Clip("motor", Round, [.. turns]) { Loops = true };
    }

    private static MachineLayer Following(string parameter, params ClipItem[] items) =>
        new(parameter, new MachineState(parameter, new Clip(parameter, 1, items)) { TimeParameter = parameter });

    /// <param name="ways">The first is for when none is set.</param>
    private static MachineLayer Layer(string name, (string Way, Clip Clip)[] ways)
    {
        return new(name, [.. ways.Select(way => new MachineState(way.Way, way.Clip))])
        {
            // Each only while none after it holds, or two would take turns.
            FromAny = [.. ways.Select((way, i) => new Transition(way.Way, Conditions(i)) { Blend = Blend })],
        };

        Condition[] Conditions(int way)
        {
            var noneAfter = ways[(way + 1)..].Select(other => (Condition)$"!{other.Way}");
            return way == 0 ? [.. noneAfter] : [ways[way].Way, .. noneAfter];
        }
    }
}
