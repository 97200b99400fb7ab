using Playhouse.Core;

namespace Playhouse.Shell;

/// <summary>Tells the transitions out of its state which part of the far rails is in the middle: that is "First".</summary>
public sealed class TrolleysAnimationController : StateBehaviour
{
    private const int Middle = 1;

    private static readonly NameId _first = "First";

    public override void OnEnter(Animator animator)
    {
        var first = RailWaysController.instance?.GetPartIndex(Middle) ?? Middle;
        NDebug.Log("First part index ", first);
        animator.Set(_first, first);
    }
}
