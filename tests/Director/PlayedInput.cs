using Stage;

namespace Director;

/// <summary>For tests that play fingers on a bare host, without a <see cref="Show"/>.</summary>
public static class PlayedInput
{
    /// <summary>As if it came from the window; answered in the next frame.</summary>
    public static void Send(PointerInput input) => Host.Current.Pointers.Enqueue(input);
}
