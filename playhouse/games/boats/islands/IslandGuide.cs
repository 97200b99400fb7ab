using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Knows what comes next in an island's game, for a child who rests.</summary>
public abstract class IslandGuide : Component
{
    /// <summary>What the hand goes to first. Null while there is nothing to do but watch.</summary>
    internal abstract Transform? Next();

    /// <summary>The child has begun something, and isn't to be shown the way out.</summary>
    internal virtual bool IsUnderWay => false;

    /// <summary>Shows the next step: from now on, until the child touches the screen.</summary>
    internal abstract void Show(HintHand hand);
}
