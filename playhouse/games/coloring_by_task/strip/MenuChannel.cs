namespace Playhouse.Games.ColoringByTask;

internal sealed class MenuChannel : BaseChannel
{
    /// <summary>Whether the buttons of the menu feel fingers.</summary>
    public sealed class ToggleButtonCollider : ASignal<bool>;
}
