namespace Playhouse.Games.Boats;

/// <summary>A chest with a new sticker, for games that give some.</summary>
public sealed class StickerChest : Component
{
    internal SceneObject[] _things = [];

    /// <summary>The boat has come near enough.</summary>
    internal bool canOpen;

    private bool isChestEnabled;
    private Action? _taken;

    protected override void OnStart() => Show(false);

    /// <param name="onComplete">Runs when its sticker is taken.</param>
    public void EnabeChest(Action onComplete)
    {
        _taken = onComplete;
        isChestEnabled = BoatSceneController.instance?.CanGiveFreeSticker() == true;
        if (isChestEnabled)
            Show(true);
    }

    public void TakeSticker()
    {
        if (!isChestEnabled || !canOpen)
            return;
        Show(false);
        _taken?.Invoke();
    }

    public bool IsEnabled() => isChestEnabled;

    private void Show(bool isShown)
    {
        foreach (var thing in _things)
            thing.Active = isShown;
    }
}
