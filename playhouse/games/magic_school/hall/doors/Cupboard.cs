namespace Playhouse.Games.MagicSchool;

/// <summary>Opens the element panel. Its shelves fill up with the kinds of elements that the child has.</summary>
public sealed class Cupboard : Component
{
    internal Collider _collider = null!;

    /// <summary>What stands on the second shelf.</summary>
    internal SceneObject _ites2 = null!;

    /// <summary>The elements on the third shelf.</summary>
    internal SceneObject _items3 = null!;

    private const int KindsForThirdShelf = 5;

    private MSScenesManager _scenesManager = null!;
    private int _elementsCount;

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, FillCupboard);
        ListenUntilDestroyed(Signals.Get<ToggleCupboardSignal>(), ToggleCollider);
    }

    public void MoveScrollMenu() => Signals.Get<MoveScrollPanelUpSignal>().Dispatch();

    public void ToggleCollider(bool state) => _collider.Enabled = state;

    private void FillCupboard()
    {
        if (_scenesManager.CurrentSceneName != SceneName.Menu)
            return;
        _elementsCount = ScrollMenuDragManager.instance?.scrollElements.Count(element => element.ItemCount > 0) ?? 0;
        _ites2.Active = _elementsCount > 0;
        _items3.Active = _elementsCount >= KindsForThirdShelf;
    }
}
