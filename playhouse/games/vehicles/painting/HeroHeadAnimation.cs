using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Paint that comes near a hero's face makes him cough or sneeze.</summary>
public class HeroHeadAnimation : Component, IPointerClick, IPointerEnter
{
    internal bool canPlayAnimation = true;

    private IPaintedHero? _hero;

    protected override void OnStart() => _hero = SceneObject.GetAbove<IPaintedHero>();

    public virtual void OnPointerClick(PointerEvent pointer) => HeroSneezeAnimation();

    public void OnPointerEnter(PointerEvent pointer)
    {
        // A mouse passes him on its way to the tools.
        if (pointer.IsDown)
            HeroSneezeAnimation();
    }

    public void HeroSneezeAnimation()
    {
        if (canPlayAnimation && DepartmentsController.instance is { currentDepartmentIndex: 0 })
            _hero?.PlayOnPaintAnim();
    }

    public void EnableHeadAnimation() => canPlayAnimation = true;

    public void DisableHeadAnimation() => canPlayAnimation = false;
}
