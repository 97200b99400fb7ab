namespace Playhouse.Shell;

/// <summary>How the cloud over an island moves, whether it offers a game, fetches it, or has to wait.</summary>
internal static class CloudAnimations
{
    public static readonly NameId Inviting = "inviting";
    public static readonly NameId Working = "working";
    public static readonly NameId Napping = "napping";
    public static readonly NameId Sorry = "sorry";
    public static readonly NameId Leaving = "leaving";

    /// <summary>Seconds until a cloud that leaves is out of the picture.</summary>
    public const float LeavingDuration = 1.6f;

    /// <summary>How far the cloud with its arrow stands above the middle of the ring.</summary>
    public const float Raised = 0.48f;

    /// <summary>The cloud's size inside the ring.</summary>
    private const float Small = 0.58f;

    /// <summary>The cloud's size with its arrow, which then ends above the name.</summary>
    private const float Large = 0.88f;

    private static readonly Clip _inviting = new("inviting", 3.2f, [
        .. Awake,
        Clip.Lift(Clip.Middle, (0, Raised)),
        Clip.Scale(Clip.Middle, (0, Large)),
        Clip.Lift("arrow", (0, 0.06f), (0.4f, -0.14f), (0.8f, 0.06f), (1.2f, -0.14f), (1.6f, 0.06f), (3.2f, 0.06f)),
        Clip.Stretch("body", (0, 1), (0.4f, 0.95f), (0.8f, 1.03f), (1.2f, 0.95f), (1.6f, 1.02f), (2.4f, 0.985f), (3.2f, 1)),
        Clip.Turn("body", (1.6f, 0), (2.1f, 3), (2.8f, -3), (3.2f, 0)),
        Clip.Show("eyes", (2.3f, "closed"), (2.43f, null)),
        Clip.Show("mouth", (0, "open"), (1.7f, "smile")),
    ])
    { Loops = true };

    private static readonly Clip _working = new("working", 1.2f, [
        .. Awake,
        Clip.Scale(Clip.Middle, (0, Small)),
        Clip.Move("body", (0, -0.1f, 0), (0.3f, 0, 0.07f), (0.6f, 0.1f, 0), (0.9f, 0, 0.07f), (1.2f, -0.1f, 0)),
        Clip.Turn("body", (0, 5), (0.6f, -5), (1.2f, 5)),
        Clip.Stretch("body", (0, 0.97f), (0.3f, 1.05f), (0.6f, 0.97f), (0.9f, 1.05f), (1.2f, 0.97f)),
        Clip.Show("mouth", (0, "small")),
    ])
    { Loops = true };

    // Longer than most waits take that are none, such as the first look at the pack's size.
    private static readonly Clip _yawning = new("yawning", 1.8f, [
        .. Awake,
        Clip.Scale(Clip.Middle, (0, Small)),
        Clip.Show("mouth", (0, "small"), (0.7f, "open"), (1.5f, "small")),
        Clip.Show("eyes", (0.7f, "closed")),
        Clip.Stretch("body", (0.6f, 1), (1.1f, 1.1f), (1.7f, 0.95f)),
    ]);

    private static readonly Clip _napping = new("napping", 3.6f, [
        Clip.Scale(Clip.Middle, (0, Small)),
        Clip.Show("eyes", (0, "closed")),
        Clip.Show("mouth", (0, "smile"), (1.6f, "small"), (2.8f, "smile")),
        Clip.Stretch("body", (0, 0.95f), (1.8f, 1.05f), (3.6f, 0.95f)),
        Clip.Turn("cap", (0, -2), (1.8f, 3), (3.6f, -2)),
        .. Rising("z-1", 0),
        .. Rising("z-2", 0.7f),
    ])
    { Loops = true };

    private static readonly Clip _sorry = new("sorry", 1.5f, [
        .. Awake,
        Clip.Lift(Clip.Middle, (0, 0), (0.4f, Raised)),
        Clip.Scale(Clip.Middle, (0, Small), (0.4f, Large)),
        Clip.Show("eyes", (0, "closed"), (1.1f, null)),
        Clip.Show("mouth", (0, "sorry"), (1.2f, "smile")),
        Clip.Turn("body", (0, 0), (0.2f, 9), (0.5f, -9), (0.8f, 7), (1.1f, -4), (1.4f, 0)),
    ]);

    private static readonly Clip _leaving = new("leaving", LeavingDuration, [
        .. Awake,
        Clip.Show("eyes", (0, "glad")),
        Clip.Show("mouth", (0, "open")),
        Clip.Stretch("body", (0, 0.8f), (0.18f, 1.18f), (0.4f, 0.95f), (0.6f, 1)),
        Clip.Turn("body", (0, 0), (0.4f, 10), (0.7f, -10), (1, 8), (1.3f, 0)),
        // Beside the hero, not across its face, and out of the picture.
        Clip.Move(Clip.Middle, (0, 0, 0), (0.3f, 0.4f, 0.3f), (0.5f, 0.9f, 0), (1, 4.2f, 1.2f), (LeavingDuration, 6.2f, 8)),
        Clip.Scale(Clip.Middle, (0, Small), (0.3f, 0.8f), (LeavingDuration, 0.9f)),
    ])
    { StaysAtEnd = true };

    public static readonly AnimatorMachine Machine = new()
    {
        States =
        [
            new("inviting", _inviting),
            new("working", _working),
            new("napping", _yawning) { Transitions = [new("asleep")] },
            new("asleep", _napping),
            new("sorry", _sorry) { Transitions = [new("inviting")] },
            new("leaving", _leaving),
        ],
    };

    private static ClipItem[] Awake => [.. ((string[])["cap", "z-1", "z-2"]).Select(part => Clip.Switch(part, (0, false)))];

    private static ClipItem[] Rising(string letter, float later) =>
    [
        Clip.Move(letter, (later, -0.25f, -0.3f), (later + 2.6f, 0.15f, 0.3f)),
        Clip.Fade(letter, (later, 0), (later + 0.6f, 1), (later + 1.8f, 1), (later + 2.6f, 0)),
        Clip.Turn(letter, (later, -12), (later + 1.3f, 10), (later + 2.6f, -8)),
    ];
}
