namespace Playhouse.Games.Planes;

/// <summary>Tells the plane that its landing gear is out, and that it no longer is.</summary>
public sealed class ChassisBehaviour : StateBehaviour
{
    public override void OnEnter(Animator animator) => Tell(animator, isOut: true);

    public override void OnExit(Animator animator) => Tell(animator, isOut: false);

    private static void Tell(Animator animator, bool isOut) => animator.SceneObject.GetAbove<PlaneBehaviour>()?.ChangeChassisState(isOut);
}
