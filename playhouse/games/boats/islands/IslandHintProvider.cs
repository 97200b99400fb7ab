using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Knows the next step of an island's game, for the hand that helps a child who rests.</summary>
public abstract class IslandHintProvider : Component
{
    /// <summary>The z on an island before all toys, also those that came from the boat.</summary>
    private const float NearDepth = -1.6f;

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

    /// <summary>Before any toy that has come to lie there: whoever follows the hand gets what it shows.</summary>
    private protected static void BringForward(Transform thing) => thing.LocalPosition = thing.LocalPosition with { Z = NearDepth };
}
