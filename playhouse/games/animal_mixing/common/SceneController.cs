using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The rules of one kind of game, on the root of its template.</summary>
internal abstract class SceneController : Component
{
    /// <summary>True from the first replay on.</summary>
    public bool IsOnRestart { get; set; }

    public virtual void PlayScene() { }

    /// <summary>Puts everything back, before it is played again.</summary>
    public virtual void ResetScene() { }

    /// <summary>Called once, before the first play.</summary>
    public virtual void TakeComponentProperties() { }

    public void EnableFinalAnimation() => FinalParticlesController.instance?.EnableRaccon();
}
