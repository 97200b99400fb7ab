/*
 * Holds the time of the day and passes a change on to the sky and what hangs in it.
 * ApplyDayCondition stores the condition, switches the stars, clouds, fireflies, constellations
 * and moon, starts the colour blends and raises _onChange last. Listeners such as DayFollower read
 * currentCondition when the event comes, so it must be set before. The far island's colour lives
 * in a shared material, which is put back to the morning's on wake, destroy and quit.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Turns morning into day and day into night, for the sky and all that is in it.</summary>
public sealed class DayNightController : SoleComponent<DayNightController>
{
    internal SkyColorGradientPalete _morningSkyColors = new();
    internal SkyColorGradientPalete _daySkyColors = new();
    internal SkyColorGradientPalete _nightSkyColors = new();
    internal float _transitionTime = 2;

    /// <summary>Shared by all that is lit by the sky.</summary>
    internal Material? _farIslandMaterial;
    internal PoolingClouds _clouds = null!;
    internal PoolingStars _stars = null!;
    internal PoolingFireFlies _fireFlies = null!;
    internal ConstellationControl _constellations = null!;
    internal PoolingMoon _moon = null!;

    /// <summary>Another time of the day begins.</summary>
    internal readonly SceneEvent _onChange = new();

    private static readonly NameId _color = "_Color";

    private Routine? _farIslandColorRoutine;

    public DayConditions currentCondition { get; private set; }

    protected override void OnWake()
    {
        PublishIfFirst();
        ResetFarIslandColor();
    }

    protected override void OnQuit() => ResetFarIslandColor();

    protected override void OnDestroy() => ResetFarIslandColor();

    public void ApplyDayCondition(DayConditions condition)
    {
        // The property starts at the enum's zero value, so a first call with that value changes
        // nothing and raises no event, like a repeated or undefined one.
        if (condition == currentCondition || !Enum.IsDefined(condition))
            return;
        currentCondition = condition;
        if (condition == DayConditions.Night)
        {
            BeNight();
        }
        else
        {
            _stars.DeactivateStars();
            var isDay = condition == DayConditions.Day;
            // By day, clouds fade in and new ones come. For the morning both arguments are false:
            // no new ones come, and those that are there aren't faded out.
            _clouds.Active(isDay, isFading: isDay);
            if (isDay)
                _clouds.SceneObject.Active = true;
            _fireFlies.DeactivateFireFlies();
            _constellations.TurnOff();
            _moon.DeactivateMoon();
        }
        ChangeSkyColor(PaletteOf(condition));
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
        // Two blends at once would both write to the same material in each frame.
        _farIslandColorRoutine?.Stop();
        _farIslandColorRoutine = StartRoutine(Tint(_farIslandMaterial, color));
    }

    /// <summary>That of this time of the day.</summary>
    public Color GetCurrentFarIslandColor() => PaletteOf(currentCondition).farIsland;

    private void BeNight()
    {
        // PoolingStars builds its pieces in OnWake, and ActivateStars does nothing without pieces,
        // so the object is switched on before the call.
        _stars.SceneObject.Active = true;
        _stars.ActivateStars();
        _clouds.Active(value: false, isFading: true);
        _fireFlies.SceneObject.Active = true;
        _fireFlies.ActivateFireFlies();
        _constellations.TurnOn();
        _moon.SceneObject.Active = true;
        _moon.ActivateMoon();
    }

    private SkyColorGradientPalete PaletteOf(DayConditions condition) => condition switch
    {
        DayConditions.Night => _nightSkyColors,
        DayConditions.Day => _daySkyColors,
        _ => _morningSkyColors,
    };

    private IEnumerator<Wait> Tint(Material material, Color color)
    {
        // The blend begins with the colour the material has now, so one that was interrupted goes
        // on without a jump.
        var start = material.GetColor(_color);
        for (var elapsed = 0f; elapsed < _transitionTime;)
        {
            elapsed += Clock.FrameTime;
            material.SetColor(_color, Color.Lerp(start, color, elapsed / _transitionTime));
            yield return Wait.NextFrame;
        }
    }

    /// <summary>Whoever shares the material begins with the morning.</summary>
    private void ResetFarIslandColor() => _farIslandMaterial?.SetColor(_color, _morningSkyColors.farIsland);
}
