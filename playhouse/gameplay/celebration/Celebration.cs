namespace Playhouse.Gameplay;

/// <summary>The end of a game. It stands in the same place of every game's picture, whatever the camera does.</summary>
public sealed class Celebration : Component
{
    internal FinalParticlesController _party = null!;

    public SceneEvent Begun => _party._begun;

    /// <summary>The child has chosen to play again, and the game has started over.</summary>
    public SceneEvent Replayed { get; } = new();

    public bool IsShown => _party.SceneObject.Active;

    /// <summary>Does nothing while it is shown.</summary>
    public void Begin() => _party.EnableRaccon();

    public void End() => _party.SceneObject.Active = false;
}
