namespace Playhouse.Games.Boats;

public sealed partial class TrampolineController
{
    /// <summary>What the jumper does.</summary>
    internal enum TrampolineStates
    {
        Disabled,

        /// <summary>He comes down.</summary>
        Landing,

        /// <summary>The cloth gives way under him, and throws him up again.</summary>
        Landed,
        Standing,
        Jumping,

        /// <summary>A finger holds him.</summary>
        Dragging,

        /// <summary>It has just let him go.</summary>
        DragEnded,
    }
}
