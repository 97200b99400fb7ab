using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>
/// A fish that drifts by alone. Each touch shows one of its tricks, or it darts away and comes up again; boats are greeted with the first.
/// </summary>
/// <param name="Drawing">Also its name.</param>
/// <param name="Voice">Its sound.</param>
/// <param name="Tricks">They move the parts of its drawing, and <see cref="Fish"/> as a whole.</param>
internal sealed record SingleFish(string Drawing, string Voice, params Clip[] Tricks)
{
    /// <summary>The part that is the whole drawing.</summary>
    public const string Fish = "Fish";

    private const float Height = -3.7f;
    private const float Size = 1.1f;
    private const string Drifts = "Drifts";
    private const string Touched = "Touched";
    private const string Greets = "Greets";

    /// <summary>It comes up from below the picture.</summary>
    private static readonly Clip _comes = new("comes", 1.6f,
        Call<FishRandomAnimation>(0, static fish => fish.CheckInitState()),
        Move(Fish, (0, -2.5f, -4), (1.2f, 0, 0.2f), (1.6f, 0, 0)),
        Turn(Fish, (0, 50), (0.9f, 35), (1.5f, 0)),
        Turn("tail", ToAndFro(1.6f, 6, -18, 18)),
        EndsTrick(1.55f));

    private static readonly Clip _drifts = new("drifts", 4,
        Lift(Fish, ToAndFro(4, 2, -0.12f, 0.12f)),
        Turn(Fish, ToAndFro(4, 1, -4, 4)),
        Turn("tail", ToAndFro(4, 6, -12, 12)),
        Turn("fin", ToAndFro(4, 5, -8, 14)),
        Scale("glow", ToAndFro(4, 3, 0.85f, 1.15f)),
        Move("pupil*",
            (0, 0, 0), (1, 0, 0), (1.2f, 0.04f, 0.02f), (2.2f, 0.04f, 0.02f), (2.4f, -0.04f, 0), (3.4f, -0.04f, 0), (3.6f, 0, 0)),
        Scale("eye*", Blinks.At(2.9f)))
    { Loops = true, StaggersStart = true };

    /// <summary>It draws back, and is off like an arrow.</summary>
    private static readonly Clip _leaves = new("leaves", 0.6f,
        Move(Fish, (0, 0, 0), (0.45f, -0.5f, 0), (0.6f, 0.6f, 0)),
        Scale(Fish, (0, 1, 1), (0.4f, 0.8f, 1.15f), (0.6f, 1.2f, 0.9f)),
        Turn("tail", ToAndFro(0.6f, 6, -26, 26)),
        Call<FishRandomAnimation>(0.59f, static fish => fish.SailAway()));

    private AnimatorMachine? _machine;

    public Template AsTemplate() => new(Drawing, Make);

    /// <summary>Forgets the taps that came while it was busy.</summary>
    public static ClipItem EndsTrick(float at) => Call<TriggerDisabler>(at, static taps => taps.DisableTrigger());

    private SceneObject Make()
    {
        var view = new ObjectView { disableChildren = true, disableAnimator = true, width = -7 };
        var tricks = new FishRandomAnimation { delta = 0.3f, maxRange = Tricks.Length + 2, sailAwaySound = Content.Sound("fish-away") };
        var animator = new Animator(_machine ??= MakeMachine()) { KeepsState = true };
        var picture = Content.Figure(Drawing, Size);
        picture.Name = Fish;
        DeepAnimal.AddTouchReaction(picture, Voice, () =>
        {
            animator.Set(Touched);
            tricks.FishRandomNumberGenerator();
        });
        tricks.fish = picture.Transform;
        // It drifts only where it is seen.
        view.CallWhenIn.Add(() => tricks.NeedHide = false);
        view.CallWhenOut.Add(() => tricks.NeedHide = true);
        var fish = new SceneObject(Drawing, picture, view, animator, tricks, new TriggerDisabler(), new OverlappingObjects());
        DeepAnimal.AddGreeting(fish, new BoxCollider { Size = (3, 3), Offset = (0, 1.5f) }, Voice, () => animator.Set(Greets));
        fish.Transform.LocalPosition = (0, Height);
        return fish;
    }

    private AnimatorMachine MakeMachine()
    {
        Clip[] tricks = [.. Tricks, _leaves];
        return new()
        {
            Parameters =
                [Parameter.Trigger("Tap"), Parameter.Int("FishRandomInteger"), Parameter.Trigger(Touched), Parameter.Trigger(Greets)],
            States =
            [
                new("Comes", _comes) { Transitions = [new(Drifts)] },
                new(Drifts, _drifts)
                {
                    Transitions =
                    [
                        .. tricks.Select((trick, i) => new Transition(trick.Name, "Tap", $"FishRandomInteger == {i + 1}")),
                        new(tricks[0].Name, Greets),
                    ],
                },
                .. tricks.Select(trick => new MachineState(trick.Name, trick) { Transitions = [new(Drifts)] }),
            ],
            // Also in the middle of a trick a touch is felt.
            Above =
            [
                new("Touch", new("Calm", new Clip("calm", 1)), new("Squeaks", new Clip("squeaks", 0.35f,
                    Stretch(Middle, (0, 1), (0.08f, 0.86f), (0.2f, 1.1f), (0.35f, 1)))) { Transitions = [new("Calm")] })
                { FromAny = [new("Squeaks", Touched) { Blend = 0 }] },
            ],
        };
    }
}
