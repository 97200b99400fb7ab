namespace Playhouse.Games.Garage;

/// <summary>One of several that stand side by side, of which the child chooses one.</summary>
public interface IObserver
{
    /// <summary>One was chosen, perhaps itself, which then shows it only afterwards.</summary>
    void Notify();
}
