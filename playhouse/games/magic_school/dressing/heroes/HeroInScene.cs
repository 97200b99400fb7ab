/*
 * Places, scales or hides a hero after each scene load. LoadSceneComplete leads to SetupHero,
 * which chooses by the current scene. Place then activates the hero, moves it and has
 * AnimatorLayerSwitcher set the layers for that room.
 */
namespace Playhouse.Games.Dressing;

/// <summary>Stands its hero into each room: all of them on the stage, and in the dressing room the one that is being dressed.</summary>
public sealed class HeroInScene : Component
{
    internal HeroIdentifier _heroIdentifier = null!;
    internal AnimatorLayerSwitcher _animatorLayerSwitcher = null!;
    internal Vector3 _inMenuPosition;
    internal Vector3 _inMenuScale;
    internal Vector3 _inDressingPosition;
    internal Vector3 _inDressingScale;

    private ScenesManagerDressing _scenesManager = null!;

    protected override void OnStart()
    {
        _scenesManager = ScenesManagerDressing.instance!;
        // Listens until destroyed, not until disabled: a hero hidden in the dressing room must
        // still hear the next load to reappear on the stage.
        ListenUntilDestroyed(_scenesManager.LoadSceneComplete, SetupHero);
    }

    public void SetupHero()
    {
        switch (_scenesManager.CurrentSceneName)
        {
            case SceneName.Menu:
                HandleHeroInMenu();
                break;
            case SceneName.Dressing:
                HandleHeroInDressing();
                break;
        }
    }

    public void HandleHeroInMenu() => Place(_inMenuPosition, _inMenuScale);

    public void HandleHeroInDressing()
    {
        // With no hero chosen, this one is hidden as well.
        if (DressingEvents.instance!.Hero is { } hero && _heroIdentifier.IsSelectedHero(hero.Name))
            Place(_inDressingPosition, _inDressingScale);
        else
            SceneObject.Active = false;
    }

    private void Place(Vector3 position, Vector3 scale)
    {
        // Undoes the hiding from an earlier room, before the layers are restarted.
        SceneObject.Active = true;
        (Transform.Position, Transform.Scale) = (position, scale);
        _animatorLayerSwitcher.SetupLayers();
    }
}
