namespace Playhouse.Gameplay;

/// <summary>The end of a game. It stands in the same place of every game's picture, whatever the camera does.</summary>
public sealed class Celebration : Component
{
    internal FinalParticlesController _party = null!;

    /// <summary>The replay button waits for this to end, since it would cut the cheer short.</summary>
    internal Func<bool> _isCheering = static () => false;

    public SceneEvent Begun => _party._begun;

    /// <summary>The child has chosen to play again, and the game is about to start over.</summary>
    public SceneEvent Replayed { get; } = new();

    public bool IsShown => _party.SceneObject.Active;

    /// <summary>Does nothing while it is shown.</summary>
    public void Begin() => _party.EnableRaccon();

    public void End() => _party.SceneObject.Active = false;

    /// <summary>The party runs the routine, so that it ends with it.</summary>
    internal void OfferReplay() => _party.StartCoroutine(OfferAfterCheer());

    private IEnumerator<Wait> OfferAfterCheer()
    {
        while (_isCheering())
            yield return Wait.NextFrame;
        _party.Get<SwitchSceneComplete>()!.ActivateButton();
    }
}
