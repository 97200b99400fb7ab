using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>
/// What leads a guest from one movement to the other. A movement has a trigger of its own name; those with a number at its end are
/// variants of which one is drawn. Of several triggers, the first in the order of the movements is answered, and the others are forgotten
/// as the guest rests again.
/// </summary>
internal static class GuestStateMachine
{
    private const string IsOpenMouth = "IsOpenMouth";

    /// <summary>A movement counts as over from 0.99 on. Between two parts of a meal, a guest must not seem to be free.</summary>
    private const float MealEnd = 0.98f;

    /// <summary>Share of the joy after which a guest takes the next dish. Later it would seem to refuse it, laughing.</summary>
    private const float JoyEnd = 0.3f;

    private static readonly Clip _poked = GuestClipBuilder.Act("Poked", 0.35f,
        Scale(Middle, (0, 1, 1), (0.08f, 1.05f, 0.94f), (0.18f, 0.97f, 1.03f), (0.35f, 1, 1)));

    /// <summary>Makes a new machine for each guest, since it remembers which variants it drew.</summary>
    public static AnimatorMachine MakeFor(CafeId guest)
    {
        var its = GuestMotionStyle.Of(guest);
        var clips = new GuestAnimations(guest, its);
        string[] triggers = [.. clips.Asked.Append(clips.Closes).Select(clip => GuestActions.TriggerOf(clip.Name)).Distinct()];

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
                    Transitions = [.. To(clips.Asked), new(GuestActions.Idle) { ExitTime = 0, Blend = 0 }],
                },
                .. clips.Rests.Select((clip, i) => new MachineState(clip.Name, clip)
                {
                    // Far enough apart for the guests not to breathe and look about as one.
                    Speed = its.Pace * its.Pace,
                    Behaviours = [forgets],
                    Transitions = [.. To(clips.Asked), new(clips.Rests[(i + 1) % clips.Rests.Length].Name)],
                }),
                // A dish that was already let go of is eaten once the mouth is open.
                State(clips.Opens, [.. mouth, Forgets(GuestActions.CloseMouth)],
                    [.. To(clips.Meals, after: 1), .. To(clips.EndsWaiting), new(clips.Waits.Name)]),
                State(clips.Waits, mouth, [.. To(clips.Meals), .. To(clips.EndsWaiting)]),
                State(clips.Closes, [], [.. To(clips.Asked), End]),
                .. clips.Meals.Select(clip =>
                    State(clip, [], [.. To(clips.Verdicts, after: MealEnd), .. To(clips.Feeding, after: 1), End])),
                .. clips.Faces.Select(clip => State(clip, [], [.. To(clips.Feeding, after: 1), End])),
                .. clips.Joys.Select(clip => State(clip, Draws(clip), [.. To(clips.Feeding, after: JoyEnd), End])),
                .. clips.Reactions.Concat(clips.Pastimes).Select(clip =>
                    State(clip, Draws(clip), [.. To([.. clips.Feeding, .. clips.Reactions.Where(other => other != clip)]), End])),
            ],
            Above = [Touched],
        };

        Transition[] To(Clip[] others, float after = 0) =>
            [.. others.Select(clip => new Transition(clip.Name, ConditionsOf(clip)) { ExitTime = after, Blend = its.Start })];

        MachineState State(Clip clip, StateBehaviour[] behaviours, Transition[] ways) =>
            new(clip.Name, clip) { Speed = its.Pace, Behaviours = behaviours, Transitions = ways };

        // The next variant is drawn as one is played, so that a touch needn't wait for it.
        StateBehaviour[] Draws(Clip clip) => GuestActions.TriggerOf(clip.Name) switch
        {
            GuestActions.Click => [drawsClick],
            GuestActions.AfterEat => [drawsAfterEat],
            _ => [],
        };
    }

    /// <summary>A guest who can't be interrupted answers a touch all the same: the layer below leaves the trigger to this one.</summary>
    private static MachineLayer Touched =>
        new("Touch", new MachineState("Calm", Movements.Still), new MachineState("Poked", _poked) { Transitions = [new("Calm")] })
        {
            FromAny = [new("Poked", GuestActions.Click) { Blend = 0.04f }],
        };

    private static Transition End => new(GuestActions.Idle) { Blend = 0.25f };

    private static Condition[] ConditionsOf(Clip clip)
    {
        var trigger = GuestActions.TriggerOf(clip.Name);
        return clip.Name == trigger ? [trigger] : [trigger, $"{trigger}Index == {clip.Name[^1] - '1'}"];
    }

    private static TriggerParametersSetter Forgets(params string[] triggers) =>
        new() { _parameters = [.. triggers.Select(trigger => new BoolParameter(trigger, false))] };
}
