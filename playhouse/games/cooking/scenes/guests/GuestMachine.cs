using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>
/// What leads a guest from one movement to the other. A movement has a trigger of its own name; those with a number at its end are
/// variants of which one is drawn. Of several triggers, the first in the order of the movements is answered, and the others are forgotten
/// as the guest rests again.
/// </summary>
internal static class GuestMachine
{
    private const string Rest = "Idle";
    private const string IsOpenMouth = "IsOpenMouth";

    /// <summary>A movement counts as over from 0.99 on. Between two parts of a meal, a guest must not seem to be free.</summary>
    private const float Swallowed = 0.98f;

    /// <summary>Who is only glad takes the next dish before the joy is over: it would seem to refuse it, laughing.</summary>
    private const float Thanked = 0.3f;

    private static readonly Clip _poked = GuestPose.Act("Poked", 0.35f,
        Scale(Middle, (0, 1, 1), (0.08f, 1.05f, 0.94f), (0.18f, 0.97f, 1.03f), (0.35f, 1, 1)));

    /// <summary>Another one each time: it remembers what it drew.</summary>
    public static AnimatorMachine MakeFor(CafeId guest)
    {
        var its = GuestTemper.Of(guest);
        var (opens, waits, closes) = (MouthMoves.Opens(its), MouthMoves.Waits(its), MouthMoves.Closes(its));
        var (rests, meals, answers, pastimes) = (RestMoves.All(its), MealMoves.All(its), AnswerMoves.All(its), PastimeMoves.All(its));
        Clip[] faces = [DanceMoves.Of(guest, its), .. TasteMoves.Faces(its)];
        var joys = TasteMoves.Joys(its);
        Clip[] tastes = [.. faces, .. joys];
        // Who gets what it wished for is as glad as all others.
        Clip[] verdicts = [.. faces, .. answers.Where(clip => clip.Name == "Happy"), .. joys];
        Clip[] asked = [opens, .. meals, .. tastes, .. answers, .. pastimes];
        // The dish is gone, or a finger wants an answer.
        Clip[] endsWaiting = [closes, .. asked.Where(clip => TriggerOf(clip.Name) is "Click" or "Sad")];
        string[] triggers = [.. asked.Append(closes).Select(clip => TriggerOf(clip.Name)).Distinct()];

        var forgets = Forgets(triggers);
        RandomIntParameterSetter drawsClick = new() { _parameter = new("ClickIndex", 3) };
        NonRepeatableIntParameterSetter drawsAfterEat = new() { _parameter = new("AfterEatIndex", 3) };
        StateBehaviour[] mouth =
        [
            new BoolParametersSetter { _parameters = [new(IsOpenMouth, true)] },
            new BoolParametersSetter { _parameters = [new(IsOpenMouth, false)], _stateEvent = StateMachineBehaviorEvent.OnExit },
        ];

        return new()
        {
            Parameters =
            [
                .. triggers.Select(Parameter.Trigger),
                Parameter.Bool(IsOpenMouth), Parameter.Int("ClickIndex"), Parameter.Int("AfterEatIndex"),
            ],
            States =
            [
                new("Begins", Movements.Still)
                {
                    Behaviours = [drawsClick, drawsAfterEat],
                    Transitions = [.. To(asked), new(Rest) { After = 0, Blend = 0 }],
                },
                .. rests.Select((clip, i) => new MachineState(clip.Name, clip)
                {
                    // Far enough apart for the guests not to breathe and look about as one.
                    Speed = its.Pace * its.Pace,
                    Behaviours = [forgets],
                    Transitions = [.. To(asked), new(rests[(i + 1) % rests.Length].Name)],
                }),
                // A dish that was already let go of is eaten once the mouth is open.
                Moves(opens, [.. mouth, Forgets("CloseMouth")], [.. To(meals, after: 1), .. To(endsWaiting), new(waits.Name)]),
                Moves(waits, mouth, [.. To(meals), .. To(endsWaiting)]),
                Moves(closes, [], [.. To(asked), End]),
                .. meals.Select(clip => Moves(clip, [], [.. To(verdicts, after: Swallowed), .. To([opens, .. meals], after: 1), End])),
                .. faces.Select(clip => Moves(clip, [], [.. To([opens, .. meals], after: 1), End])),
                .. joys.Select(clip => Moves(clip, Draws(clip), [.. To([opens, .. meals], after: Thanked), End])),
                .. answers.Concat(pastimes).Select(clip =>
                    Moves(clip, Draws(clip), [.. To([opens, .. meals, .. answers.Where(other => other != clip)]), End])),
            ],
            Above = [Touched],
        };

        Transition[] To(Clip[] clips, float after = 0) =>
            [.. clips.Select(clip => new Transition(clip.Name, ConditionsOf(clip)) { After = after, Blend = its.Start })];

        MachineState Moves(Clip clip, StateBehaviour[] behaviours, Transition[] ways) =>
            new(clip.Name, clip) { Speed = its.Pace, Behaviours = behaviours, Transitions = ways };

        // The next variant is drawn as one is played, so that a touch needn't wait for it.
        StateBehaviour[] Draws(Clip clip) => TriggerOf(clip.Name) switch
        {
            "Click" => [drawsClick],
            "AfterEat" => [drawsAfterEat],
            _ => [],
        };
    }

    /// <summary>The movement's name without the number of its variant.</summary>
    public static string TriggerOf(string movement) => movement.TrimEnd('1', '2', '3');

    /// <summary>A guest who can't be interrupted answers a touch all the same: the layer below leaves the trigger to this one.</summary>
    private static MachineLayer Touched =>
        new("Touch", new MachineState("Calm", Movements.Still), new MachineState("Poked", _poked) { Transitions = [new("Calm")] })
        {
            FromAny = [new("Poked", "Click") { Blend = 0.04f }],
        };

    private static Transition End => new(Rest) { Blend = 0.25f };

    private static Condition[] ConditionsOf(Clip clip)
    {
        var trigger = TriggerOf(clip.Name);
        return clip.Name == trigger ? [trigger] : [trigger, $"{trigger}Index == {clip.Name[^1] - '1'}"];
    }

    private static TriggerParametersSetter Forgets(params string[] triggers) =>
        new() { _parameters = [.. triggers.Select(trigger => new BoolParameter(trigger, false))] };
}
