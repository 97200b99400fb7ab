using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>What Pip the penguin does at the fair: he stands, with another act every few seconds, until his slide directs him.</summary>
internal static class PipAnimations
{
    public const string Stands = "Stands";
    public const string Slides = "Slides";
    public const string Rises = "Rises";

    private const string Act = "Act";
    private const int BlinksLayer = 1;

    private static readonly Clip _stands = new("stands", 2.6f,
        Call<HeroAnimatorController>(0, static pip => pip.EnableLayer(BlinksLayer)),
        Stretch("body", ToAndFro(2.6f, 2, 1, 1.02f)),
        Lift("head", ToAndFro(2.6f, 2, 0, 0.05f)),
        Turn("head", (0, 0), (0.7f, 4), (1.8f, -4), (2.6f, 0)),
        Turn("scarf", ToAndFro(2.6f, 1, 0, 9)),
        Call<HeroAnimatorController>(2.4f, static pip => pip.ChangeParamentrValue(Act)))
    { Loops = true };

    private static readonly Clip _waves = new("waves", 2.4f,
        TakesEyes(),
        Turn("arm-right", (0, 0), (0.3f, 125), (0.55f, 92), (0.8f, 125), (1.05f, 92), (1.3f, 125), (1.55f, 92), (1.8f, 120), (2.3f, 0)),
        Scale("arm-right", (0, 1), (0.3f, 1.3f), (1.8f, 1.3f), (2.3f, 1)),
        Turn(Whole, (0, 0), (0.35f, 5), (1.8f, 5), (2.3f, 0)),
        Turn("bobble", ToAndFro(1.6f, 3, 0, 16, at: 0.3f)),
        Show("mouth", (0.2f, "open"), (1.9f, null)),
        Show("lids", (0.5f, "happy"), (1.7f, null)));

    private static readonly Clip _tossesCap = new("tosses his cap", 2.6f,
        TakesEyes(),
        Stretch(Whole, (0, 1), (0.3f, 0.9f), (0.5f, 1.05f), (0.8f, 1), (1.5f, 1), (1.62f, 0.9f), (1.85f, 1.03f), (2.1f, 1)),
        Turn("arm-left", (0.2f, 0), (0.45f, -104), (1.5f, -96), (2, 0)),
        Turn("arm-right", (0.2f, 0), (0.45f, 104), (1.5f, 96), (2, 0)),
        Scale("arm*", (0.2f, 1), (0.45f, 1.25f), (1.5f, 1.25f), (2, 1)),
        Lift("cap", (0.35f, 0), (0.95f, 2.1f), (1.55f, 0)),
        Turn("cap", (0.4f, 0), (1.5f, 360)),
        Show("mouth", (0.35f, "o"), (1.55f, "open"), (2.3f, null)),
        Show("lids", (1.6f, "happy"), (2.3f, null)));

    private static readonly Clip _dances = new("dances", 2.8f,
        TakesEyes(),
        Turn(Whole, (0, 0), (0.35f, 9), (0.7f, -9), (1.05f, 9), (1.4f, -9), (1.75f, 9), (2.1f, -9), (2.6f, 0)),
        Lift(Whole, (0, 0), (0.17f, 0.35f), (0.35f, 0), (0.52f, 0.35f), (0.7f, 0), (0.87f, 0.35f), (1.05f, 0), (1.22f, 0.35f), (1.4f, 0),
            (1.57f, 0.35f), (1.75f, 0), (1.92f, 0.35f), (2.1f, 0)),
        Turn("arm-left", (0, 0), (0.35f, -70), (0.7f, -15), (1.05f, -70), (1.4f, -15), (1.75f, -70), (2.1f, -15), (2.6f, 0)),
        Turn("arm-right", (0, 0), (0.35f, 15), (0.7f, 70), (1.05f, 15), (1.4f, 70), (1.75f, 15), (2.1f, 70), (2.6f, 0)),
        Turn("scarf", ToAndFro(2.1f, 3, -10, 20)),
        Show("mouth", (0.2f, "open"), (2.3f, null)),
        Show("lids", (0.2f, "happy"), (2.4f, null)));

    private static readonly Clip _slides = new("slides", 0.8f,
        TakesEyes(),
        Turn("arm-left", ToAndFro(0.8f, 2, -98, -120)),
        Turn("arm-right", ToAndFro(0.8f, 2, 98, 120)),
        Scale("arm*", (0, 1.25f)),
        Turn("scarf", ToAndFro(0.8f, 2, 20, 50)),
        Turn("bobble", ToAndFro(0.8f, 2, -12, 12)),
        Show("mouth", (0, "open")),
        Show("lids", (0, "happy")))
    { Loops = true };

    private static readonly Clip _rises = new("rises", 2.4f,
        Call<HeroAnimatorController>(0, static pip => pip.EnableLayer(BlinksLayer)),
        Turn("head", (0, 0), (0.6f, 9), (1.8f, -9), (2.4f, 0)),
        Turn("arm-right", (0, 0), (0.4f, 122), (0.7f, 95), (1, 122), (1.3f, 95), (1.6f, 122), (2.1f, 0)),
        Scale("arm-right", (0, 1), (0.4f, 1.3f), (1.6f, 1.3f), (2.1f, 1)),
        Show("mouth", (0.2f, "open"), (1.8f, null)));

    private static readonly Clip _blinks = new("blinks", 3.1f,
        Show("lids", (1.5f, "closed"), (1.63f, null), (2.7f, "closed"), (2.83f, null)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Int(Act)],
        States =
        [
            new(Stands, _stands) { Transitions = [To(1), To(2), To(3)] },
            Once(1, _waves), Once(2, _tossesCap), Once(3, _dances),
            new(Slides, _slides), new(Rises, _rises),
        ],
        Above = [new("Blinks", new MachineState("blinks", _blinks))],
    };

    public static SceneObject Make(float scale)
    {
        var pip = RideParts.Hero("pip", scale);
        var animator = pip.Add(new Animator(_machine));
        pip.Add(new HeroAnimatorController { HeroAnimator = animator, AnimationCount = 4 });
        return pip;
    }

    private static ClipItem TakesEyes() => Call<HeroAnimatorController>(0, static pip => pip.DisableLayer(BlinksLayer));

    private static Transition To(int act) => new($"{Act}{act}", $"{Act} == {act}") { ExitTime = 1 };

    private static MachineState Once(int act, Clip clip) => new($"{Act}{act}", clip) { Transitions = [new(Stands)] };
}
