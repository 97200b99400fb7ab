using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Knows the next step of an island's game, for the hand that helps a child who rests.</summary>
public abstract class IslandHintProvider : Component
{
    /// <summary>Where the next step begins. Null while there is nothing to do but watch.</summary>
    internal abstract Transform? Next();

    /// <summary>How much of the game is done: 0 before it begins, and again after its end.</summary>
    internal abstract int Done { get; }

    /// <summary>How often the game was played to its end.</summary>
    internal int Ends { get; private set; }

    /// <summary>The finger leads something about, and needs no help as long as it moves.</summary>
    internal virtual bool IsFingerAtWork => false;

    /// <summary>A finger that only stays down does what it should.</summary>
    internal virtual bool IsHoldEnough => false;

    /// <summary>Shows the next step: from now on, until the child touches the screen.</summary>
    internal abstract void Show(HintHand hand);

    private protected void NoteEnd() => Ends++;
}
