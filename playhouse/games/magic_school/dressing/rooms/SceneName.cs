namespace Playhouse.Games.Dressing;

/// <summary>The game's rooms.</summary>
public enum SceneName
{
    /// <summary>The stage on which the heroes wait to be picked.</summary>
    Menu = 0,

    /// <summary>Where the picked one is dressed.</summary>
    Dressing = 1,
}
