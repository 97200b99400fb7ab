using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What the parts of rockets do, and those who live in them, when they are touched and when they are glad.</summary>
internal static class RocketFriends
{
    private const string Waves = LivelyRocket.Waves;
    private const string Wobbles = "Wobbles";

    private const float Length = 1.5f;

    private static readonly AnimatorMachine _inWindow = Make(
        SkyClipBuilder.Rest(5, SkyClipBuilder.Blinks(1.7f, "eye-*"), SkyClipBuilder.Sways("paw", 5, 5)),
        Turn("paw", ToAndFro(1.4f, 4, 0, -38)), SkyClipBuilder.Cheers(until: 1.4f));

    private static readonly AnimatorMachine _withFace = Make(
        SkyClipBuilder.Rest(5, SkyClipBuilder.Blinks(1.7f, "eye-*")),
        SkyClipBuilder.Cheers(until: 1.4f));

    private static readonly AnimatorMachine _propeller = Make(
        SkyClipBuilder.Rest(3, Scale("propeller", Spins(3, 2))),
        Scale("propeller", Spins(Length, 7)));

    private static readonly AnimatorMachine _bird = Make(
        SkyClipBuilder.Rest(5, SkyClipBuilder.Blinks(1.2f, "eye-*"), SkyClipBuilder.Sways("bird", 5, 3)),
        Lift("bird", (0, 0), (0.2f, -0.5f), (0.5f, -0.5f), (0.7f, 0.14f), (0.85f, 0)),
        Turn("wing", ToAndFro(0.8f, 5, 0, 50, at: 0.65f)));

    private static readonly AnimatorMachine _thing = Make(SkyClipBuilder.Rest(1));

    private static readonly AnimatorMachine _neighbor = AnimatorMachine.Reactions(
        new("Blinks", new Clip("blinks", 4, Scale(Middle, Blinks.At(2.3f))) { Loops = true }),
        new MachineState(Wobbles, Movements.Wobble));

    /// <summary>It answers each touch.</summary>
    public static SceneObject Make(string drawing)
    {
        var part = Content.Figure(drawing);
        part.Add(new Animator(MachineOf(drawing)));
        return part.WithTouchReaction(Waves, "part-taken");
    }

    /// <summary>Lets whoever looks out of the isle blink, and answer a touch.</summary>
    public static void WakeNeighbor(SceneObject isle)
    {
        var eyes = isle.Get<Figure>()!.Part("eyes");
        eyes.Add(new Animator(_neighbor));
        eyes.WithTouchReaction(Wobbles, "badger-hey").Get<TouchReaction>()!._pitch = 1.5f;
    }

    private static AnimatorMachine MachineOf(string drawing) => drawing switch
    {
        "antenna-a" => _propeller,
        "antenna-b" => _bird,
        "stage-top-a" or "stage-top-c" => _withFace,
        "hull-a" or "hull-b" or "hull-c" or "stage-mid-a" or "stage-mid-b" or "stage-mid-c" => _inWindow,
        _ => _thing,
    };

    private static AnimatorMachine Make(Clip rest, params ReadOnlySpan<ClipItem> waves) =>
        AnimatorMachine.Reactions(new("Waits", rest), new MachineState(Waves, new Clip("waves", Length, [Swells(), .. waves])));

    /// <summary>Swells to the sides only, so that no gap opens between it and the parts above and below.</summary>
    private static ClipItem Swells() =>
        Scale(Middle, (0, 1, 1), (0.09f, 1.13f, 1), (0.24f, 0.92f, 1), (0.4f, 1.04f, 1), (0.56f, 1, 1));

    /// <summary>Seen from the side.</summary>
    private static Key[] Spins(float seconds, int rounds) => ToAndFro(seconds, rounds, (1, 1), (-1, 1));
}
