/*
 * Places or hides the raccoon each time a room has loaded: SetHeroInScene first resets what it was
 * doing, then chooses by CurrentSceneName. On the first visit to the menu two start-scene signals
 * do the placing instead, one for the start of the arrival and one for its end. The menu place is
 * kept in GameDataPrefs, which OnStart fills and HandleHeroInMenu reads, while the other places
 * come straight from the fields.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Shows the raccoon only in the rooms where it belongs, at its place there. It starts last: what else is on the raccoon must have
/// started before it hides.
/// </summary>
[HookOrder(100)]
public sealed class HeroInScene : SoleComponent<HeroInScene>
{
    internal Vector3 _inStartScenePosition;
    internal Vector3 _inStartSceneScale;
    internal Vector3 _inMenuPosition;
    internal Vector3 _inMenuScale;
    internal Vector3 _inDressingPosition;
    internal Vector3 _inDressingScale;

    private MSScenesManager _scenesManager = null!;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, SetHeroInScene);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationMenuScrolledSignal>(), HandleInStartScene);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationEndSignal>(), HandleHeroInMenu);
        GameDataPrefs.HeroPosition = _inMenuPosition;
        GameDataPrefs.HeroScale = _inMenuScale;
        // The listeners above last until the object is destroyed, so they can still reach Place,
        // which switches the raccoon on again.
        SceneObject.Active = false;
    }

    public void SetHeroInScene()
    {
        // Comes before the placing: HeroDrag answers the reset by killing its position tween,
        // which could otherwise pull the raccoon away from its new place.
        ResetHeroComponents();
        switch (_scenesManager.CurrentSceneName)
        {
            case SceneName.Dressing:
                HandleHeroInDressing();
                break;
            case not SceneName.Menu:
                SceneObject.Active = false;
                break;
            // Only Menu gets here, since the case above takes all rooms but Dressing and Menu.
            default:
                // At the first visit it has yet to arrive.
                if (GameDataPrefs.HasShownStartScene)
                    HandleHeroInMenu();
                break;
        }
    }

    public void ResetHeroComponents()
    {
        Signals.Get<HeroResetDragSignal>().Dispatch();
        Signals.Get<HeroChangeToDefaultColorSignal>().Dispatch();
    }

    /// <summary>Where it was left last.</summary>
    public void HandleHeroInMenu()
    {
        var scale = GameDataPrefs.HeroScale;
        // Only X and Y of the stored scale count; Z is set to 1.
        Place(GameDataPrefs.HeroPosition, new Vector3(scale.X, scale.Y, 1));
        Get<HeroDrag>()?.UpdateSortingOrderOnTouch();
    }

    public void HandleHeroInDressing() => Place(_inDressingPosition, _inDressingScale);

    public void HandleInStartScene() => Place(_inStartScenePosition, _inStartSceneScale);

    private void Place(Vector3 position, Vector3 scale)
    {
        SceneObject.Active = true;
        (Transform.Position, Transform.Scale) = (position, scale);
    }
}
