namespace Playhouse.Games.MagicSchool;

/// <summary>Counts the elements that come and go, and tells on the panel's handle that there are new ones.</summary>
internal sealed class ElementCounts : Component
{
    internal SceneObject _exclamationMark = null!;

    /// <summary>The child sees how an element that it has earned is counted.</summary>
    internal readonly SceneEvent _earned = new();

    private ScrollMenuDragManager _panel = null!;
    private ScrollCentering _scrollCentering = null!;

    /// <summary>Where the child looks first: at the element that came last, or else at one that it has.</summary>
    public string? First
    {
        get
        {
            var last = GameDataPrefs.LastElementUniqueName;
            return _scrollCentering.Has(last) ? last : Array.Find(_panel.scrollElements, element => element.ItemCount > 0)?.GetUniqueName();
        }
    }

    protected override void OnWake()
    {
        _panel = Get<ScrollMenuDragManager>()!;
        _scrollCentering = Get<ScrollCentering>()!;
    }

    protected override void OnStart()
    {
        ListenUntilDestroyed(Signals.Get<AddToElementCountSignal>(), AddToElementCount);
        ListenUntilDestroyed(Signals.Get<AddElementCountDataSignal>(), GetLastEarnedElementUniqueName);
        ListenUntilDestroyed(MSScenesManager.instance?.LoadSceneCompleted, Refresh);
    }

    public void AddToElementCount(string uniqueName, int amount, bool isParticlesEffected)
    {
        if (Array.Find(_panel.scrollElements, element => element.GetUniqueName() == uniqueName) is not { } element)
            return;
        if (isParticlesEffected && GameDataPrefs.GetElementsParticlesState(uniqueName) is (0 or 1) and var mark)
        {
            element.SwitchParticleState(mark == amount);
            GameDataPrefs.SetElementsParticlesState(uniqueName, amount);
            if (amount >= 1)
                ShowExclamationMark(0);
        }
        if (isParticlesEffected && MSScenesManager.instance?.CurrentSceneName != SceneName.Menu)
            _earned.Raise();
        element.AddToItemCount(amount);
    }

    public void GetLastEarnedElementUniqueName(string uniqueName, int lastAmount)
    {
        if (lastAmount >= 1)
            _scrollCentering.CenterAnElement(uniqueName);
        GameDataPrefs.LastElementUniqueName = lastAmount >= 1 ? uniqueName : GameDataPrefs.NoElement;
    }

    public void UpdateElementsCount()
    {
        foreach (var element in _panel.scrollElements)
            element.SetNumbersFromData();
    }

    /// <param name="showState">1 shows it, -1 hides it, 0 shows it if there are new elements.</param>
    public void ShowExclamationMark(int showState)
    {
        if (MSScenesManager.instance?.CurrentSceneName == SceneName.Menu)
            _exclamationMark.Active = showState == 0 ? HasNewElement() : showState > 0;
    }

    public bool HasNewElement() =>
        Array.Exists(_panel.scrollElements, static element => GameDataPrefs.GetElementsParticlesState(element.GetUniqueName()) > 0);

    /// <summary>The child has seen them all.</summary>
    public void ForgetNews()
    {
        ShowExclamationMark(-1);
        foreach (var element in _panel.scrollElements)
            if (GameDataPrefs.GetElementsParticlesState(element.GetUniqueName()) != 0)
                GameDataPrefs.SetElementsParticlesState(element.GetUniqueName(), -1);
    }

    private void Refresh()
    {
        UpdateElementsCount();
        ShowExclamationMark(0);
    }
}
