namespace Playhouse.Games.ColoringByTask;

/// <summary>Asks for the screens of the game, and tells of their loading.</summary>
internal sealed class LoadChannel : BaseChannel
{
    /// <summary>Asks for a screen by the key of its template.</summary>
    public sealed class LoadContentSignal : ASignal<string>;

    public sealed class LoadPreviousContentSceneSignal : ASignal;

    public sealed class CancelLoading : ASignal;

    /// <summary>Adds something that has to end before a new screen is shown.</summary>
    public sealed class AddTaskToWait : ASignal<Task>;

    /// <summary>Shows that something loads until all tasks have ended.</summary>
    public sealed class AssetsLoadWaitSignal : ASignal;

    public sealed class CompleteLoading : ASignal;
}
