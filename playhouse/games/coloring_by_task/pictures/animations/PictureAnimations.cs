using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>How a finished picture comes alive. Its eyes blink from the beginning.</summary>
/// <param name="Call">Played once, with the picture's sound.</param>
/// <param name="Idle">Begins with it, and goes on.</param>
internal sealed record PictureAnimations(Clip Call, Clip Idle)
{
    private const string Resting = "Resting";
    private const string Alive = "Alive";

    private static readonly Clip _blinking = new("blinking", 3, Show("eyes", (2.4f, "closed"), (2.52f, null))) { Loops = true };

    /// <param name="parts">The figure of all that lies above the picture's zones.</param>
    /// <returns>Call it when the picture is finished.</returns>
    public static Action AddTo(SceneObject parts, string picture)
    {
        var animations = Of(picture);
        var animator = parts.Add(new Animator(new AnimatorMachine
        {
            States = [new(Resting, _blinking)],
            Above =
            [
                new("Idle", new(Resting, Movements.Still), new(Alive, animations.Idle)),
                new("Call", new(Resting, Movements.Still), new(Alive, animations.Call) { Transitions = [new(Resting)] }),
            ],
        }));
        return () =>
        {
            animator.Play(Alive, animator.LayerIndex("Idle"), blend: 0.5f);
            animator.Play(Alive, animator.LayerIndex("Call"));
        };
    }

    private static PictureAnimations Of(string picture) => picture switch
    {
        "chick" => FarmAnimations.Chick,
        "pig" => FarmAnimations.Pig,
        "cow" => FarmAnimations.Cow,
        "barn" => FarmAnimations.Barn,
        "frog" => JungleAnimations.Frog,
        "parrot" => JungleAnimations.Parrot,
        "elephant" => JungleAnimations.Elephant,
        "monkey" => JungleAnimations.Monkey,
        "sailboat" => TravelAnimations.Sailboat,
        "car" => TravelAnimations.Car,
        "helicopter" => TravelAnimations.Helicopter,
        "digger" => TravelAnimations.Digger,
        _ => throw new ArgumentException($"The picture \"{picture}\" has no animations yet: add them beside those of the others"),
    };
}
