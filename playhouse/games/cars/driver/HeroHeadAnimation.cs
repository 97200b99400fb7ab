using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Whoever brings paint near the driver's face makes him cough or sneeze. All other taps go to the driver himself.</summary>
public sealed class HeroHeadAnimation : Component, IPointerClick, IPointerEnter
{
    internal bool canPlayAnimation = true;

    private HeroAnimation? _heroAnimator;

    private static bool IsPainting => false;

    protected override void OnStart()
    {
        if (Scenes.Active.Name.Contains(ConstantsCars.GarageScenePrefix))
            _heroAnimator = HeroAnimation.instance;
        else
            Enabled = false;
    }

    protected override void OnEnable()
    {
        Signals.Get<UseBrushSignal>().AddListener(AllowAnimation);
        Signals.Get<UseSpongeSignal>().AddListener(AllowAnimation);
    }

    protected override void OnDisable()
    {
        Signals.Get<UseBrushSignal>().RemoveListener(AllowAnimation);
        Signals.Get<UseSpongeSignal>().RemoveListener(AllowAnimation);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsPainting)
            Sneeze();
        else
            _heroAnimator?.Get<HeroTap>()?.OnPointerClick(pointer);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (IsPainting)
            Sneeze();
    }

    private void Sneeze()
    {
        if (canPlayAnimation)
            _heroAnimator?.PlayOnPaintAnim();
    }

    private void AllowAnimation(bool allowed) => canPlayAnimation = allowed;
}
