using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Paint that comes near the driver's face makes him cough or sneeze. All other taps on it are his own to answer.</summary>
public sealed class HeroHeadAnimation : Component, IPointerClick, IPointerEnter
{
    internal bool canPlayAnimation = true;

    private HeroAnimation? _driver;

    private static bool IsPainting => DepartmentsController.instance is { currentDepartmentIndex: 0 };

    protected override void OnEnable()
    {
        Signals.Get<UseBrushSignal>().AddListener(SetAnimated);
        Signals.Get<UseSpongeSignal>().AddListener(SetAnimated);
    }

    protected override void OnStart()
    {
        if (Scenes.Active.Name.Contains(ConstantsCars.GarageScenePrefix))
            _driver = HeroAnimation.instance;
        else
            Enabled = false;
    }

    protected override void OnDisable()
    {
        Signals.Get<UseBrushSignal>().RemoveListener(SetAnimated);
        Signals.Get<UseSpongeSignal>().RemoveListener(SetAnimated);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsPainting)
            React();
        else
            _driver?.Get<HeroTap>()?.OnPointerClick(pointer);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        // A mouse passes him on its way to the tools.
        if (IsPainting && pointer.IsDown)
            React();
    }

    private void React()
    {
        if (canPlayAnimation)
            _driver?.PlayOnPaintAnim();
    }

    private void SetAnimated(bool isAnimated) => canPlayAnimation = isAnimated;
}
