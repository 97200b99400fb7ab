namespace Playhouse.Games.Garage;

/// <summary>One of several things side by side, of which the child chooses one.</summary>
public interface IObserver
{
    /// <summary>Called when a tool of the row was chosen. The chosen one hears it too, and marks itself afterwards.</summary>
    void Notify();
}
