namespace Playhouse.Shell;

/// <summary>All sets of screens.</summary>
public sealed class ScreenConfiguration : Configuration
{
    internal ScreenSet _defaultScreenSet = null!;
    internal ScreenSet[] _screenSets = [];

    /// <summary>The default one when none has this name.</summary>
    public ScreenSet GetScreenSet(string? name) =>
        string.IsNullOrEmpty(name) ? _defaultScreenSet : Array.Find(_screenSets, set => set.Name == name) ?? _defaultScreenSet;
}
