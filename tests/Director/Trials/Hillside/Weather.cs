using Playhouse.Core;
using Stage;

namespace Director.Trials.Hillside;

/// <summary>Hides the sun behind rain, or lets it out again, with a rainbow.</summary>
internal sealed class Weather : Component
{
    internal FadeInOnEnable _cloud = null!;
    internal ParticleEmitter _rain = null!;
    internal Figure _sun = null!;
    internal SpriteRenderer _rainbow = null!;

    private bool _isRaining;

    public void Change()
    {
        _isRaining = !_isRaining;
        Tweens.Kill(_sun);
        Tweens.Kill(_rainbow);
        if (_isRaining)
        {
            _cloud.EnableDarkCloud();
            _rain.Play();
            _sun.FadeTo(0, 1);
            _rainbow.FadeTo(0, 1);
        }
        else
        {
            _cloud.DisableDarkCloud();
            _rain.Stop();
            _sun.FadeTo(1, 1);
            _rainbow.FadeTo(0.8f, 3);
        }
    }
}
