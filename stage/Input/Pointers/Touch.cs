namespace Stage;

/// <summary>A finger on the screen, or the pressed mouse, in this frame.</summary>
/// <param name="Finger">The lowest number that was free when it came down, so the first one, or the mouse, is 0.</param>
/// <param name="Position">In pixels of the 1920 x 1080 picture, from its lower left.</param>
/// <param name="Radius">Of the touching skin, 0 for the mouse.</param>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, float Radius)
{
    /// <summary>Lifted or canceled; it is listed for this one frame more.</summary>
    public bool HasEnded => Phase is TouchPhase.Ended or TouchPhase.Cancelled;

    /// <summary>See <see cref="PointerInput"/>.</summary>
    internal int Source { get; init; }

    /// <summary>Where it came down and, in <see cref="Clock.UnscaledTime"/>, when.</summary>
    internal (Vector2 Place, float Time) Start { get; init; }

    /// <summary>The farthest that it has been from there, in pixels.</summary>
    internal float Reach { get; init; }

    /// <summary>Any of its buttons.</summary>
    public bool IsMouse => Source == PointerInput.Mouse;
}
