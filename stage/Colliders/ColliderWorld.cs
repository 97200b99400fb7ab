namespace Stage;

/// <summary>All colliders of the run: answers queries and finds what touches.</summary>
internal sealed class ColliderWorld(Host host)
{
    public Host Host => host;

    /// <summary>Reports the triggers that were entered, left or stayed in.</summary>
    public void Step() { }
}
