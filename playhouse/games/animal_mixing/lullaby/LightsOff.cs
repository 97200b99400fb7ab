namespace Playhouse.Games.AnimalMixing;

/// <summary>The lamp: a tap puts it out, and night falls.</summary>
internal sealed class LightsOff : Component, IPointerClick
{
    /// <summary>The alpha of <see cref="LullabySceneEffects.blackOut"/> at night.</summary>
    public const float Darkness = 0.4f;

    internal SpriteRenderer partLight1 = null!;
    internal SpriteRenderer partLight2 = null!;
    internal SpriteRenderer _lightOn = null!;
    internal LullabyController _lullabyController = null!;

    internal readonly SceneEvent _putOut = new();

    private const string Sleep = "Sleep";
    private const string Hide = "Hide";

    private bool _isOff;

    public SpriteRenderer[] Lights => [_lightOn, partLight1, partLight2];

    public void OnPointerClick(PointerEvent pointer) => LightOff();

    public void LightOff()
    {
        if (_isOff)
            return;
        _isOff = _lullabyController.IsLightOff = true;
        _lullabyController.AnimalAnimator.Set(Sleep);
        var tutorial = LullabyTutorial.instance!;
        tutorial.lightHint.Set(Hide);
        tutorial.NextHintFinger();
        LullabySceneEffects.instance!.BlackoutSwitcher(Darkness, duration: 3);
        LullabySoundsController.instance!.PlayLampPress();
        foreach (var light in Lights)
            light.FadeTo(0, 0.2f);
        _putOut.Raise();
    }

    public void ResetLights()
    {
        _isOff = false;
        foreach (var light in Lights)
        {
            Tweens.Kill(light);
            light.Color = Color.White;
        }
    }
}
