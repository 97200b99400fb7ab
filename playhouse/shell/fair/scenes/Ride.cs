namespace Playhouse.Shell;

/// <summary>A ride of the fair as it is drawn, around the middle of the ground on which it stands.</summary>
internal sealed record Ride
{
    /// <summary>
    /// All that is drawn of the ride: some 7 world units wide and 7.5 high. In the middle of the fair it is half as large again.
    /// </summary>
    public required SceneObject Body { get; init; }

    /// <summary>The animators of its parts. Each starts so many seconds after the one before.</summary>
    public required (Animator Part, float Delay)[] Parts { get; init; }

    /// <summary>Seconds of one run, after which all could begin anew.</summary>
    public required float Seconds { get; init; }

    /// <summary>Goes on for as long as the ride runs.</summary>
    public required SoundClip Sound { get; init; }

    /// <summary>Where its play button hangs.</summary>
    public required Vector2 PlayButton { get; init; }

    /// <summary>The play button's scale. From 0.8 on it is 120 px wide in the middle of the fair.</summary>
    public float PlayButtonScale { get; init; } = 1;
}
