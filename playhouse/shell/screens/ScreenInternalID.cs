namespace Playhouse.Shell;

/// <summary>What a screen is asked for by. No screen has the id 0.</summary>
public readonly record struct ScreenInternalID(int ID, string Name)
{
    /// <summary>Asks the scene's <see cref="ScreenController"/> for it.</summary>
    public void Show() => Signals.Get<ShowScreenSignal>().Dispatch(ID);
}
