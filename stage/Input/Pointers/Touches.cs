namespace Stage;

/// <summary>What is touched in this frame, for code that looks instead of being told. The mouse is a touch while it is pressed.</summary>
public static class Touches
{
    private static TouchList List => Host.Current.Pointers.Touches;

    /// <summary>All touches by finger number, those that ended in this frame among them.</summary>
    public static ReadOnlySpan<Touch> All => List.All;

    public static int Count => List.All.Length;

    /// <summary>
    /// Nobody touches anything, though a thumb may hold the tablet: one that has lain at the edge for a while. Whoever waits for a child
    /// to rest asks this.
    /// </summary>
    public static bool AreAtRest => List.AreAtRest;

    /// <summary>The first touch began in this frame.</summary>
    public static bool WentDown => List.All is [{ Phase: TouchPhase.Began }, ..];

    /// <summary>The first touch is held.</summary>
    public static bool IsDown => List.All is [{ HasEnded: false }, ..];

    /// <summary>The first touch ended in this frame.</summary>
    public static bool WentUp => List.All is [{ HasEnded: true }, ..];

    /// <summary>Where the first touch is, or else the mouse.</summary>
    public static Vector2 Position => List.Position;

    /// <summary>Notches by which the mouse wheel was turned in this frame, up is positive.</summary>
    public static Vector2 Wheel => List.Wheel;

    /// <summary>The Escape key, or a phone's back key.</summary>
    public static bool BackWentDown => List.BackWentDown;

    /// <summary>For the back key's last press, what <see cref="PointerEvent.SeriesBegan"/> is for a finger's.</summary>
    public static float BackSeriesBegan => Host.Current.Pointers.BackSeriesBegan;

    /// <summary>Switched off, only one finger at a time counts. Every scene change switches it on.</summary>
    public static bool MultiTouch
    {
        get => List.MultiTouch;
        set => List.MultiTouch = value;
    }

    /// <summary>Whether touches are to count as a mouse too. It is only kept: here the mouse is a touch.</summary>
    public static bool MouseFromTouches
    {
        get => List.MouseFromTouches;
        set => List.MouseFromTouches = value;
    }

    /// <summary>Whether the back key went down; whoever asks later in this frame finds that it didn't.</summary>
    public static bool TakeBack()
    {
        var wentDown = List.BackWentDown;
        List.BackWentDown = false;
        return wentDown;
    }

    /// <summary>Null when no such finger touches.</summary>
    public static Touch? Find(int finger)
    {
        foreach (var touch in List.All)
            if (touch.Finger == finger)
                return touch;
        return null;
    }
}
