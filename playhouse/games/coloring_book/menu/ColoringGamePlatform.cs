using Playhouse.Gameplay;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.ColoringBook;

/// <summary>A section in the row: a tap brings it to the middle, and opens it there.</summary>
internal sealed class ColoringGamePlatform : BaseSecondaryMenuGamePlatform, IContentView
{
    internal PlatformAnimation _platformAnimation = null!;
    internal ColoringMainScroll _coloringMainScroll = null!;
    internal Collider _collider = null!;

    /// <summary>Off while the row moves. The collider stays on, as a finger that only slipped has tapped.</summary>
    internal TouchReaction _pop = null!;
    internal readonly SceneEvent LoadStarted = new();

    /// <summary>Whether the section stands in the middle.</summary>
    internal bool canOpenSection;

    private const float TurnDuration = 0.5f;

    private ScrollToObject? TapTheContentHandle;
    private int _objectId;

    public PlatformAnimation PlatformAnimation => _platformAnimation;

    private ScrollInput ScrollInput => _coloringMainScroll.ScrollInput;

    public int GetObjectID() => _objectId;

    public void SetColliderState(bool isOn) => _collider.Enabled = isOn;

    /// <summary>Ignores a tap if another finger has moved the row, or opened this section, since this one came down.</summary>
    public override void OnClick()
    {
        if (_collider.Enabled && _pop.Enabled)
            base.OnClick();
    }

    public void SetIdOfObject(int id) => _objectId = id;

    public void OnStartScroll() => _pop.Enabled = canOpenSection = false;

    public void OnEndScroll() => _pop.Enabled = _collider.Enabled = true;

    public void OnCenterPosition() => ScrollInput.Enabled = canOpenSection = true;

    public void SubscribeToTap(ScrollToObject method) => TapTheContentHandle = method;

    public Transform GetTransform() => Transform;

    protected override void OnItemClicked()
    {
        // While the input is off the platforms are flying, and the row would come to rest askew.
        if (canOpenSection || !ScrollInput.Enabled)
            return;
        ScrollInput.Enabled = false;
        TapTheContentHandle?.Invoke(_objectId, TurnDuration, Ease.Linear, null);
    }

    protected override void OnItemDownloaded()
    {
        LoadStarted.Raise();
        OnSceneLoadInvoked();
    }

    protected override void OnSceneLoadInvoked()
    {
        if (!canOpenSection)
            return;
        _collider.Enabled = false;
        UserPreferences.ColoringMenuScrollCurrentId = _objectId;
        _coloringMainScroll.TapToPlatform(_objectId);
        Signals.Get<SendSubGameTapEventSignal>().Dispatch($"{game.MiniGamesType}", SceneObject.Name);
    }
}
