using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Can be stuck on the car anywhere, and pulled off again.</summary>
public sealed partial class DragableUpgrade : DraggablePart, IPointerDown, IPointerUp
{
    /// <summary>The point of the upgrade that touches the car.</summary>
    internal Transform attachPoint = null!;

    /// <summary>Its scale on the platform.</summary>
    internal float garageSize;

    /// <summary>Its scale once it was taken.</summary>
    internal float upgradeSizeOffset = 1;

    /// <summary>A finger holds it where it has caught it.</summary>
    internal bool isBalloon;
    internal string key = "";
    internal string type = "";

    private const float GrowSeconds = 1;
    private const int CarriedOrder = 200;
    private const float BelowPicture = -15;

    private UpgradePlatform? _upgradePlatform;
    private float _startScale = 1;
    private bool _isScaled;

    internal UpgradeState upgradeState { get; private set; } = UpgradeState.OnPlatform;

    private protected override bool CanBeTaken => _upgradePlatform.Alive() != null;

    protected override void OnWake() => ListenUntilDestroyed(ScenesManager.OnTrackLoaded, MoveToRaceLayer);

    protected override void OnStart() => SetUp();

    /// <summary>Finds the platform of the garage that is open now.</summary>
    public void SetUp() => _upgradePlatform = UpgradeDepartment.Instance?.GetUpgradesPlatform(type);

    internal void OnInstantiated(UpgradePlatform platform, string ownType, string ownKey)
    {
        _upgradePlatform = platform;
        type = ownType;
        key = ownKey;
        _startScale = Transform.Scale.X;
        Transform.Scale = new Vector3(garageSize, garageSize, 1);
    }

    /// <summary>The finger that carries it would paint on the car.</summary>
    public void OnPointerDown(PointerEvent pointer) => PaintDepartment.Instance?.SetActivePaint(false);

    public void OnPointerUp(PointerEvent pointer) => PaintDepartment.Instance?.SetActivePaint(true);

    private protected override void Take(PointerEvent pointer)
    {
        if (isBalloon)
            yOffset = Transform.Position.Y - Camera.Main!.ToWorld(pointer.PressPosition).Y;
        if (upgradeState == UpgradeState.OnPlatform)
            LeavePlatform();
        _upgradePlatform!.balloonsList.Remove(this);
        upgradeState = UpgradeState.Dragging;
        Get<SortingGroup>()?.Order += CarriedOrder;
        if (!_isScaled)
            Transform.ScaleTo(_startScale * upgradeSizeOffset, GrowSeconds);
        _isScaled = true;
        CarView.instance?.SetEnabledUpgradesColliders(false);
        CarView.instance?.RemoveUpgrade(key);
    }

    private protected override void Release(Vector3 place)
    {
        if (Raycast(place, out _, out var point))
            Attach(place + (Vector3)(point - (Vector2)AttachPointAt(place)));
        else
            DropDown();
    }

    private protected override void DropDown()
    {
        upgradeState = UpgradeState.Falling;
        CarView.instance?.SetEnabledUpgradesColliders(true);
        // From now on it hears no finger lift.
        PaintDepartment.Instance?.SetActivePaint(true);
        _upgradePlatform.Alive()?.AddUpgradeToQueue(key);
        Fly(BelowPicture);
    }

    private void LeavePlatform()
    {
        _upgradePlatform!.PullUpgradeOutOfPlatform();
        if (_upgradePlatform.upgradesAttachingBehavior != UpgradesAttachingBehavior.Disposable)
            _upgradePlatform.CreateNextUpgrade();
    }

    private void MoveToRaceLayer()
    {
        if (upgradeState == UpgradeState.Attached)
            SceneObject.SetLayerBelow(ObjectLayers.Find("Upgrades"));
    }
}
