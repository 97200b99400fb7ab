namespace Playhouse.Games.Planes;

/// <summary>As the state begins, crumbs fall from the pilot's mouth.</summary>
internal sealed class CrumbsOnEnter : StateBehaviour
{
    public override void OnEnter(Animator animator) => animator.SceneObject.GetAbove<HeroPlanesParticle>()?.PlayParticles();
}
