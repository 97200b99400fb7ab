using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Paint that comes near a hero's face makes him cough or sneeze. All other taps on it are his own to answer.</summary>
public sealed class HeroHeadAnimation : Component, IPointerClick, IPointerEnter
{
    /// <summary>The tool in hand says whether he minds it.</summary>
    internal bool canPlayAnimation = true;

    private IPaintedHero? _hero;

    private static bool IsPainting => DepartmentsController.instance is { currentDepartmentIndex: 0 };

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<UseBrushSignal>(), SetAnimated);
        ListenUntilDisabled(Signals.Get<UseSpongeSignal>(), SetAnimated);
    }

    protected override void OnStart() => _hero = SceneObject.GetAbove<IPaintedHero>();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsPainting)
            HeroSneezeAnimation();
        else
            _hero?.AnswerTap();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        // A mouse passes him on its way to the tools.
        if (pointer.IsDown)
            HeroSneezeAnimation();
    }

    public void HeroSneezeAnimation()
    {
        if (canPlayAnimation && IsPainting)
            _hero?.PlayOnPaintAnim();
    }

    public void EnableHeadAnimation() => SetAnimated(true);

    public void DisableHeadAnimation() => SetAnimated(false);

    private void SetAnimated(bool isAnimated) => canPlayAnimation = isAnimated;
}
