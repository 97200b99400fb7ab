/*
 * Seats the raccoon at _heroPos for each visit and passes the flight's events on to his animator.
 */
namespace Playhouse.Games.Boats;

/// <summary>The raccoon who flies.</summary>
public sealed class HelicopterHero : MiniGameHero
{
    /// <summary>Where he sits.</summary>
    internal Transform _heroPos = null!;

    private const int WaysToBeGlad = 3;

    private static readonly NameId _crane = "Crane";
    private static readonly NameId _isGlad = "IsGlad";
    private static readonly NameId _random = "random";

    public void OnEnter()
    {
        // HelicopterFlight calls this on waking too, so it has to bear being repeated at each
        // visit.
        Initialize();
        EnableHero();
        hero?.Transform.Position = _heroPos.Position;
    }

    public void OnExit() => DisableHero();

    /// <summary>He has his paws at the stick.</summary>
    public void OnHeliMovement(bool value) => heroAnimator?.Set(_crane, value);

    public void Cheer()
    {
        // Set before _isGlad, so that the number is there when the cheer begins.
        heroAnimator?.Set(_random, Chance.Range(0, WaysToBeGlad));
        heroAnimator?.Set(_isGlad);
    }
}
