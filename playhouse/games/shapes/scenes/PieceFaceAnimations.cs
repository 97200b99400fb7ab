using static Stage.Clip;

namespace Playhouse.Games.Shapes;

/// <summary>How shapes look: calm while they drift, thrilled in the hand, sorry where they don't fit, and glad in their hole.</summary>
internal static class PieceFaceAnimations
{
    private const string Eyes = "eyes";
    private const string Mouth = "mouth";

    private static readonly Clip _idle = new("idle", 9.4f,
        Turn(Middle, ToAndFro(9.4f, 2, -3, 3)),
        Move("face", (0, 0, 0), (2.1f, 0, 0), (2.4f, 0.05f, 0.01f), (3.9f, 0.05f, 0.01f), (4.2f, 0, 0), (6.4f, 0, 0), (6.7f, -0.05f, 0.02f),
            (7.9f, -0.05f, 0.02f), (8.2f, 0, 0), (9.4f, 0, 0)),
        Blinks(1.1f, 2.2f, 4.9f, 5.15f, 8.05f))
    { Loops = true, StaggersStart = true };

    /// <summary>The moon sleeps, and wakes up for a look around.</summary>
    private static readonly Clip _asleep = new("asleep", 11,
        Turn(Middle, ToAndFro(11, 2, -4, 4)),
        Move("face", (0, 0, 0), (3.5f, 0, -0.04f), (6.6f, 0, 0), (7, 0, 0.03f), (7.6f, 0.04f, 0.02f), (8.4f, 0.04f, 0.02f),
            (8.8f, -0.04f, 0.02f), (9.6f, -0.04f, 0.02f), (10.4f, 0, 0), (11, 0, 0)),
        Show(Eyes, (0, "closed"), (6.9f, null), (8.5f, "closed"), (8.65f, null), (9.8f, "closed")),
        Show(Mouth, (0.6f, "o"), (2.6f, null), (3.6f, "o"), (5.6f, null)),
        Scale("mouth.o", (0.6f, 0.4f), (1.6f, 0.9f), (2.6f, 0.4f), (3.6f, 0.4f), (4.6f, 0.9f), (5.6f, 0.4f)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _held = new("held", 0.5f,
        Move("shadow", (0, 0, 0), (0.2f, 0.05f, -0.1f)),
        Scale(Middle, (0, 1), (0.12f, 1.08f, 0.95f), (0.26f, 0.97f, 1.05f), (0.4f, 1)),
        Scale("eye-*", (0, 1), (0.1f, 1.2f), (0.5f, 1.2f)),
        Scale("mouth.o", (0, 0.5f), (0.15f, 1.2f), (0.3f, 1)),
        Show(Mouth, (0, "o")));

    private static readonly Clip _carried = new("carried", 3.2f,
        Move("shadow", (0, 0.05f, -0.1f)),
        Turn(Middle, ToAndFro(3.2f, 4, -4, 4)),
        Scale("eye-*", (0, 1.08f)),
        Show(Mouth, (0, "open")),
        Show(Eyes, (1.1f, "happy"), (2, null)))
    { Loops = true };

    private static readonly Clip _missed = new("missed", 0.9f,
        Turn(Middle, (0, 0), (0.15f, -7), (0.35f, 6), (0.55f, -4), (0.8f, 0)),
        Lift("face", (0, 0), (0.15f, -0.04f), (0.7f, -0.03f), (0.9f, 0)),
        Show(Mouth, (0, "pout")),
        Blinks(0.6f));

    /// <summary>It nods, and looks for a hand that takes it along.</summary>
    private static readonly Clip _tapped = new("tapped", 0.8f,
        Scale(Middle, (0, 1), (0.1f, 1.08f, 0.92f), (0.26f, 0.95f, 1.08f), (0.42f, 1.03f, 0.97f), (0.55f, 1)),
        Show(Eyes, (0, "happy"), (0.6f, null)),
        Show(Mouth, (0, "open")));

    private static readonly Clip _happy = new("happy", 0.6f,
        Fade("shadow", (0, 0)),
        Scale(Middle, (0, 1), (0.2f, 1), (0.3f, 1.06f, 0.94f), (0.42f, 0.97f, 1.03f), (0.6f, 1)),
        Lift("face", ToAndFro(0.6f, 3, 0, 0.03f)),
        Show(Eyes, (0, "happy")),
        Show(Mouth, (0, "open")))
    { Loops = true };

    /// <summary>It has landed in something soft, yawns, and nods off.</summary>
    private static readonly Clip _sleepy = new("sleepy", 1.9f,
        Fade("shadow", (0, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.72f), (0.28f, 1.14f), (0.44f, 0.93f), (0.6f, 1)),
        Turn(Middle, (0.6f, 0), (1.1f, -6), (1.6f, 8)),
        Show(Eyes, (0, "open"), (0.5f, "closed")),
        Show(Mouth, (0, "o")),
        Scale("mouth.o", (0, 0.8f), (0.5f, 0.8f), (0.9f, 2.1f), (1.25f, 2.1f), (1.6f, 0.6f)));

    private static readonly AnimatorMachine _lively = With(_idle);
    private static readonly AnimatorMachine _moon = With(_asleep);

    public static AnimatorMachine MachineOf(string form) => form == "moon" ? _moon : _lively;

    private static AnimatorMachine With(Clip idle) => new()
    {
        States =
        [
            new("idle", idle),
            new("held", _held) { Transitions = [new("carried")] },
            new("carried", _carried),
            new("missed", _missed) { Transitions = [new("idle")] },
            new("tapped", _tapped) { Transitions = [new("idle")] },
            new("happy", _happy),
            new("sleepy", _sleepy),
        ],
    };

    private static ClipItem Blinks(params ReadOnlySpan<float> times)
    {
        var keys = new (float, string?)[times.Length * 2];
        for (var i = 0; i < times.Length; i++)
            (keys[i * 2], keys[i * 2 + 1]) = ((times[i], "closed"), (times[i] + 0.14f, null));
        return Show(Eyes, keys);
    }
}
