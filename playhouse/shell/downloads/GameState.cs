namespace Playhouse.Shell;

/// <summary>Where a game's pack is.</summary>
public enum GameState
{
    CanDownload = 1,
    IsLoading,

    /// <summary>It waits behind another one.</summary>
    Processing,
    Error,
    Complete,
}
