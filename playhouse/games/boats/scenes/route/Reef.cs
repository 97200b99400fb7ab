using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>
/// Something large on the ground of the sea, such as a wreck, with an animal inside. It comes out for a boat above or a touch, and peeps
/// out now and then.
/// </summary>
internal sealed class Reef
{
    private const string Answers = "Answers";

    /// <summary>The size of the area in which a boat is felt.</summary>
    private static readonly Vector2 _area = (8, 5);

    /// <summary>The parts that hang or grow sway with the waves.</summary>
    private static readonly ClipItem[] _sways =
    [
        Turn("flag", ToAndFro(8, 4, -4, 4)), Turn("pennant*", ToAndFro(8, 4, -4, 4)), Turn("lantern", ToAndFro(8, 3, -5, 5)),
        Turn("coral-*", ToAndFro(8, 2, -3, 3)), Turn("plant", ToAndFro(8, 3, -4, 4)), Turn("vine*", ToAndFro(8, 3, -4, 4)),
        Turn("stalks", ToAndFro(8, 3, -3, 3)), Fade("lights", ToAndFro(8, 3, 1, 0.6f)),
    ];

    private static readonly Clip _stirs = new("stirs", 2.4f,
        Lift("peeper", (0, 0)), Turn("peeper", ToAndFro(2.4f, 2, -7, 7)), Scale("eyes", Blinks.At(1.6f)),
        Turn("flag", ToAndFro(2.4f, 3, -8, 8)), Turn("pennant*", ToAndFro(2.4f, 3, -8, 8)), Turn("lantern", ToAndFro(2.4f, 3, -12, 12)),
        Turn("coral-*", ToAndFro(2.4f, 2, -6, 6)), Turn("plant", ToAndFro(2.4f, 2, -8, 8)), Turn("vine*", ToAndFro(2.4f, 2, -8, 8)),
        Turn("stalks", ToAndFro(2.4f, 2, -8, 8)))
    { Loops = true };

    private static readonly ClipItem[] _comesOut =
    [
        Lift("peeper", (0, 0), (0.15f, 0.14f), (0.35f, 0), (0.55f, 0.1f), (0.75f, 0)), Turn("peeper", ToAndFro(1.6f, 3, -9, 9)),
        Scale("eyes", Blinks.At(1.2f)),
    ];

    private readonly string _drawing;
    private readonly string _sound;
    private readonly AnimatorMachine _machine;

    /// <summary>Adds more to its drawing.</summary>
    public Action<SceneObject>? Extras { get; init; }

    /// <param name="hiding">How far down its animal hides.</param>
    /// <param name="trick">What else moves when it is touched, within 1.8 seconds.</param>
    public Reef(string drawing, float hiding, string sound, params ClipItem[] trick)
    {
        (_drawing, _sound) = (drawing, sound);
        _machine = new AnimatorMachine
        {
            Parameters = [Parameter.Bool(SeabedReactions.Stirred), Parameter.Trigger(TurnAnimation.Idle)],
            States =
            [
                new("Rests", Rests(hiding))
                {
                    Transitions =
                    [
                        new("Stirs", SeabedReactions.Stirred) { Blend = 0.4f },
                        new("Peeps", TurnAnimation.Idle) { Blend = 0.2f },
                    ],
                },
                new("Peeps", Peeps(hiding)) { Transitions = [new("Stirs", SeabedReactions.Stirred) { Blend = 0.3f }, new("Rests")] },
                new("Stirs", _stirs) { Transitions = [new("Rests", "!" + SeabedReactions.Stirred) { ExitTime = 1, Blend = 0.6f }] },
                new(Answers, new Clip("answers", 1.8f, [.. _comesOut, .. trick]))
                {
                    Transitions = [new("Stirs", SeabedReactions.Stirred) { ExitTime = 1 }, new("Rests") { Blend = 0.5f }],
                },
            ],
        };
    }

    public SceneObject Make()
    {
        var picture = Content.Figure(_drawing);
        picture.Add(new TriggerSetter());
        Extras?.Invoke(picture);
        return SeabedReactions.Make(picture, _machine, _area, Answers, _sound);
    }

    /// <summary>Near its end, the animal of some reef is chosen to peep out.</summary>
    private static Clip Rests(float hiding) => new("rests", 8,
        [.. _sways, Lift("peeper", (0, -hiding)), Call<TriggerSetter>(7.5f, static next => next.PlayAnimationIdle())])
    { Loops = true, StaggersStart = true };

    private static Clip Peeps(float hiding) => new("peeps", 3.6f,
        Lift("peeper", (0, -hiding), (0.5f, -hiding / 2), (1.3f, -hiding / 2), (1.6f, 0), (2.9f, 0), (3.4f, -hiding)),
        Turn("peeper", (0, 0), (1.7f, 0), (2, 8), (2.4f, -8), (2.8f, 0)),
        Scale("eyes", Blinks.At(0.8f)));
}
