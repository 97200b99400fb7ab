using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Turns morning into day and day into night, for the sky and all that is in it.</summary>
public sealed class DayNightController : SoleComponent<DayNightController>
{
    internal SkyColorGradientPalete _morningSkyColors = new();
    internal SkyColorGradientPalete _daySkyColors = new();
    internal SkyColorGradientPalete _nightSkyColors = new();
    internal float _transitionTime = 2;

    /// <summary>The material of everything that is lit by the sky.</summary>
    internal Material? _farIslandMaterial;
    internal PoolingClouds _clouds = null!;
    internal PoolingStars _stars = null!;
    internal PoolingFireFlies _fireFlies = null!;
    internal ConstellationControl _constellations = null!;
    internal PoolingMoon _moon = null!;

    /// <summary>Raised when another time of the day begins.</summary>
    internal readonly SceneEvent _onChange = new();

    private static readonly NameId _color = "_Color";

    private Tween? _farIslandTint;

    public DayConditions currentCondition { get; private set; }

    internal SkyColorGradientPalete CurrentColors => currentCondition switch
    {
        DayConditions.Night => _nightSkyColors,
        DayConditions.Day => _daySkyColors,
        _ => _morningSkyColors,
    };

    protected override void OnWake()
    {
        PublishIfFirst();
        ResetFarIslandColor();
    }

    protected override void OnQuit() => ResetFarIslandColor();

    protected override void OnDestroy() => ResetFarIslandColor();

    public void ApplyDayCondition(DayConditions condition)
    {
        if (condition == currentCondition || !Enum.IsDefined(condition))
            return;
        currentCondition = condition;
        if (condition == DayConditions.Night)
            BeginNight();
        else
            EndNight();
        ChangeSkyColor(CurrentColors);
        _onChange.Raise();
    }

    public void ChangeSkyColor(SkyColorGradientPalete palette)
    {
        SkyFade.instance?.Change(_transitionTime, palette, asDefault: true);
        ChangeFarIslandColor(palette.farIsland);
    }

    public void ChangeFarIslandColor(Color color)
    {
        if (_farIslandMaterial == null)
            return;
        _farIslandTint?.Kill();
        _farIslandTint = _farIslandMaterial.ColorTo(_color, color, _transitionTime).Ease(Ease.Linear).BoundTo(this);
    }

    /// <summary>The light of this time of the day, whatever color a stretch of the way has.</summary>
    public Color GetCurrentFarIslandColor() => CurrentColors.farIsland;

    private void BeginNight()
    {
        _stars.SceneObject.Active = true;
        _stars.ActivateStars();
        _clouds.Active(value: false, isFading: true);
        _fireFlies.SceneObject.Active = true;
        _fireFlies.ActivateFireFlies();
        _constellations.TurnOn();
        _moon.SceneObject.Active = true;
        _moon.ActivateMoon();
    }

    private void EndNight()
    {
        _stars.DeactivateStars();
        var isDay = currentCondition == DayConditions.Day;
        _clouds.Active(isDay, isFading: isDay);
        if (isDay)
            _clouds.SceneObject.Active = true;
        _fireFlies.DeactivateFireFlies();
        _constellations.TurnOff();
        _moon.DeactivateMoon();
    }

    /// <summary>The material outlives the scene, and the next trip begins in the morning.</summary>
    private void ResetFarIslandColor() => _farIslandMaterial?.SetColor(_color, _morningSkyColors.farIsland);
}
