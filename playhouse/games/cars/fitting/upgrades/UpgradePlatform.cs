using Playhouse.Core;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Offers one of its upgrades after the other, none of them twice.</summary>
public sealed class UpgradePlatform : SinkingPlatform
{
    /// <summary>The first part of the key of each upgrade's template.</summary>
    internal string mainPath = "";

    /// <summary>The second part of those keys. By it upgrades find their platform, too.</summary>
    internal string upgradeType = "";
    internal UpgradesAttachingBehavior upgradesAttachingBehavior = UpgradesAttachingBehavior.Default;

    /// <summary>The last part of those keys: a name for each upgrade.</summary>
    internal string[] upgradesKeys = [];

    /// <summary>The balloons on the car, the oldest first. Other platforms have none.</summary>
    internal readonly List<DragableUpgrade> balloonsList = [];

    private readonly Queue<string> _upgradesKeysQueue = [];
    private bool _isStocked;
    private bool _isNext = true;

    internal UpgradePlatformState platformState { get; private set; } = UpgradePlatformState.Empty;

    protected override void OnStart()
    {
        upgradesKeys.Shuffle();
        AddUpgradesToQueue();
        if (upgradesAttachingBehavior != UpgradesAttachingBehavior.Disposable || !CheckIsAnyDisposableUpgradeOnCar())
            CreateNextUpgrade();
    }

    public void CreateNextUpgrade()
    {
        if (platformState != UpgradePlatformState.Empty || !_isNext || !_upgradesKeysQueue.TryDequeue(out var key))
            return;
        _isNext = false;
        LoadUpgrade($"{mainPath}{upgradeType}/{key}", upgradeType, key);
    }

    public void LoadUpgrade(string address, string type, string key) => Templates.Request(address, SceneObject).Completed += made =>
    {
        _isNext = true;
        if (made.Result is not { } upgrade)
        {
            CreateNextUpgrade();
            return;
        }
        upgrade.Get<DragableUpgrade>()!.OnInstantiated(this, type, key);
        platformState = UpgradePlatformState.NotEmpty;
        Bring(upgrade);
    };

    /// <summary>The child has taken what lay on it.</summary>
    public void PullUpgradeOutOfPlatform() => platformState = UpgradePlatformState.Empty;

    /// <summary>An upgrade is lost, and offered again. Before the platform is first seen, it finds that out by itself.</summary>
    public void AddUpgradeToQueue(string key)
    {
        if (!_isStocked)
            return;
        _upgradesKeysQueue.Enqueue(key);
        CreateNextUpgrade();
    }

    /// <summary>Offers all that aren't on the car already.</summary>
    public void AddUpgradesToQueue()
    {
        _isStocked = true;
        _upgradesKeysQueue.Clear();
        balloonsList.Clear();
        foreach (var key in upgradesKeys)
            if (CarView.instance?.draggableUpgrades.Find(upgrade => upgrade.key == key) is not { } onCar)
                _upgradesKeysQueue.Enqueue(key);
            else if (upgradesAttachingBehavior == UpgradesAttachingBehavior.Balloon)
                balloonsList.Add(onCar);
    }

    public bool CheckIsAnyDisposableUpgradeOnCar() =>
        CarView.instance?.upgrades.Exists(upgrade => upgradesKeys.Contains(upgrade.key)) == true;
}
