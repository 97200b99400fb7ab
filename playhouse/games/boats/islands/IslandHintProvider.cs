using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Knows the next step of an island's game, for the hand that helps a child who rests.</summary>
public abstract class IslandHintProvider : Component
{
    /// <summary>Where the next step begins. Null while there is nothing to do but watch.</summary>
    internal abstract Transform? Next();

    /// <summary>The child has begun something, and isn't to be shown the way out.</summary>
    internal virtual bool IsUnderWay => false;

    /// <summary>Shows the next step: from now on, until the child touches the screen.</summary>
    internal abstract void Show(HintHand hand);
}
