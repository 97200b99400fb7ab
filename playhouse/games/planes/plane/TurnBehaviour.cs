namespace Playhouse.Games.Planes;

/// <summary>Resets the parameter "Turn" once a turn has been shown.</summary>
public sealed class TurnBehaviour : StateBehaviour
{
    private static readonly NameId _turn = "Turn";

    public override void OnExit(Animator animator) => animator.Set(_turn, false);
}
