namespace Playhouse.Games.Boats;

/// <summary>The raccoon who flies.</summary>
public sealed class HelicopterHero : MiniGameHero
{
    /// <summary>Where he sits.</summary>
    internal Transform _heroPos = null!;

    private static readonly NameId _crane = "Crane";

    public void OnEnter()
    {
        Initialize();
        EnableHero();
        hero?.Transform.Position = _heroPos.Position;
    }

    public void OnExit() => DisableHero();

    /// <summary>He has his paws at the stick.</summary>
    public void OnHeliMovement(bool value) => heroAnimator?.Set(_crane, value);
}
