namespace Playhouse.Games.MagicSchool;

/// <summary>The sky, a picture with the shader "Sky", whose colors change on the way.</summary>
public sealed class SkyColor : Component
{
    internal static readonly NameId ColorTop = "_ColorTop";
    internal static readonly NameId ColorMidTop = "_ColorMidTop";
    internal static readonly NameId ColorMidBot = "_ColorMidBot";
    internal static readonly NameId ColorBot = "_ColorBot";

    /// <summary>Seconds.</summary>
    internal float _changeDuration;

    private Material _material = null!;
    private SkyColorGradient _currentColors = new();
    private SkyColorGradient _defaultColors = new();
    private Tween? _colorTweener;

    protected override void OnWake() => _material = Get<SpriteRenderer>()!.OwnMaterial;

    protected override void OnStart()
    {
        _currentColors = _defaultColors = GetCurrentColors();
        var flightEvents = FlightEvents.instance!;
        ListenUntilDisabled(flightEvents.UpdateSkyColor, ChangeSkyColors);
        ListenUntilDisabled(flightEvents.ResetGame, ResetSkyColors);
    }

    public void ChangeSkyColors(SkyColorGradient newColors)
    {
        _colorTweener?.Kill();
        _currentColors = GetCurrentColors();
        _colorTweener = Tweens.Between(0, 1, _changeDuration, share => Show(newColors, share)).Ease(Ease.Linear).BoundTo(this);
    }

    public void ResetSkyColors() => ChangeSkyColors(_defaultColors);

    public SkyColorGradient GetCurrentColors() => new(
        _material.GetColor(ColorTop), _material.GetColor(ColorMidTop), _material.GetColor(ColorMidBot), _material.GetColor(ColorBot));

    private void Show(SkyColorGradient to, float share)
    {
        _material.SetColor(ColorTop, Color.Lerp(_currentColors.colorTop, to.colorTop, share));
        _material.SetColor(ColorMidTop, Color.Lerp(_currentColors.colorMidTop, to.colorMidTop, share));
        _material.SetColor(ColorMidBot, Color.Lerp(_currentColors.colorMidBot, to.colorMidBot, share));
        _material.SetColor(ColorBot, Color.Lerp(_currentColors.colorBot, to.colorBot, share));
    }
}
