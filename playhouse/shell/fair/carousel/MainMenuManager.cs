namespace Playhouse.Shell;

/// <summary>What the fair remembers of its rides, as long as the app runs.</summary>
public static class MainMenuManager
{
    private static readonly PerRun<int> _lastPosition = new(static () => -1);
    private static readonly PerRun<Attraction?> _currentAttraction = new();
    private static readonly PerRun<Attraction?> _lastAttraction = new();

    /// <summary>The index of the ride with which the fair opens next; -1 until one was chosen.</summary>
    public static int lastPosition { get => _lastPosition.Value; set => _lastPosition.Value = value; }

    /// <summary>The one that came to the middle last.</summary>
    public static Attraction? currentAttraction { get => _currentAttraction.Value; set => _currentAttraction.Value = value; }

    /// <summary>The one that was chosen last.</summary>
    public static Attraction? lastAttraction { get => _lastAttraction.Value; set => _lastAttraction.Value = value; }
}
