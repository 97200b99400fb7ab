namespace Bookmaker;

/// <summary>What follows a cue. Each may be called several times; the orders are given one after the other, at once.</summary>
public static class Following
{
    /// <summary>When it is over.</summary>
    public static T Then<T>(this T cue, params ReadOnlySpan<Order> orders) where T : Cue => cue.On("Complete", orders);

    /// <summary>In the moment in which it starts.</summary>
    public static T With<T>(this T cue, params ReadOnlySpan<Order> orders) where T : Cue => cue.On("Start", orders);

    /// <summary>When somebody stopped it.</summary>
    public static T IfStopped<T>(this T cue, params ReadOnlySpan<Order> orders) where T : Cue => cue.On("Stop", orders);

    /// <summary>It also begins with the page, although another cue starts it.</summary>
    public static T FromTheStart<T>(this T cue) where T : Cue
    {
        cue.BeginsAnyway = true;
        return cue;
    }

    internal static T On<T>(this T cue, string exit, ReadOnlySpan<Order> orders) where T : Cue
    {
        cue.Connect(exit, orders);
        return cue;
    }

    internal static T Set<T>(this T cue, string key, object? value) where T : Cue
    {
        if (value != null)
            cue.Settings[key] = value;
        return cue;
    }
}
