using Playhouse.Games.Garage;
using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>What a car looks like: its paint, its wheels, what is stuck on it.</summary>
public sealed class CarView : SoleComponent<CarView>, IPaintedVehicle
{
    internal string carKey = "";
    internal readonly List<UpgradeModel> upgrades = [];
    internal readonly List<DragableUpgrade> draggableUpgrades = [];
    internal bool isHeroLoaded;
    internal bool isSkiingCar;
    internal Animator? carAnimator;

    /// <summary>The pending freeze of the wheels after one was changed.</summary>
    internal Tween? delay;

    /// <summary>The body's outline in races.</summary>
    public Vector2[] carColliderPoints { get; internal set; } = [];

    public SpriteRenderer BodySprite => throw new NotImplementedException();

    public Bitmap? MainTexture => throw new NotImplementedException();

    public Bitmap? FirstLoadTexture => throw new NotImplementedException();

    protected override void OnWake() => Publish();

    /// <summary>Makes the paintable copy of the body's picture, once.</summary>
    public void SetMainTexture() => throw new NotImplementedException();

    /// <summary>Gives a place the look and size of a wheel.</summary>
    public void SetWheel(WheelPosition wheelPosition, SceneObject wheel) => throw new NotImplementedException();

    /// <summary>Notes which wheel is at a place.</summary>
    public void ChangeWheel(string wheelKey, WheelPosition wheelPosition) => throw new NotImplementedException();

    public void AddUpgrade(DragableUpgrade upgrade) => throw new NotImplementedException();

    public void RemoveUpgrade(string upgradeKey) => throw new NotImplementedException();

    public void SetEnabledUpgradesColliders(bool value) => throw new NotImplementedException();

    /// <summary>Of the two looks that some wheels have, shows the one for the race or the one for the garage.</summary>
    public void WheelParticleEnable(bool enable) => throw new NotImplementedException();

    public void FreezeWheelsByX() => throw new NotImplementedException();

    public void EnablePhysics() => throw new NotImplementedException();

    public void DisablePhysics() => throw new NotImplementedException();
}
