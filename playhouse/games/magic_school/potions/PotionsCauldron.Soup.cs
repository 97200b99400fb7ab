namespace Playhouse.Games.MagicSchool;

/// <summary>The colour and the bubbles of the soup.</summary>
public sealed partial class PotionsCauldron
{
    private const float TintSeconds = 1;

    internal SpriteRenderer _soupSprite = null!;

    /// <summary>Seconds for which a potion of several colours keeps each.</summary>
    internal float _changeSoupMixColorTime = 3;

    internal Color _yellowSoupColor;
    internal Color _redSoupColor;
    internal Color _blueSoupColor;
    internal Color _greenSoupColor;
    internal Color _pinkSoupColor;
    internal Color _purpleSoupColor;
    internal Color _orangeSoupColor;
    internal Color startSoupColor;
    internal Color badSoupColor;

    internal ParticleEmitter _yellowParticle = null!;
    internal ParticleEmitter _redParticle = null!;
    internal ParticleEmitter _blueParticle = null!;
    internal ParticleEmitter _greenParticle = null!;
    internal ParticleEmitter _pinkParticle = null!;
    internal ParticleEmitter _purpleParticle = null!;
    internal ParticleEmitter _orangeParticle = null!;
    internal SceneObject _wrongParticles = null!;

    private Color _currentSoupColor;
    private ParticleEmitter? _currentParticles;
    private bool _isMixColor;

    /// <summary>The alpha of the soup's colour: half after the first right fruit, whole after the second.</summary>
    private float _soupColorAlpha;

    /// <summary>A mixed potion begins as the pink one.</summary>
    public void GetPotionColor(PotionColor color, bool isMix)
    {
        _isMixColor = isMix;
        (_currentSoupColor, _currentParticles) = color switch
        {
            PotionColor.Orange => (_orangeSoupColor, _orangeParticle),
            PotionColor.Blue => (_blueSoupColor, _blueParticle),
            PotionColor.Yellow => (_yellowSoupColor, _yellowParticle),
            PotionColor.Green => (_greenSoupColor, _greenParticle),
            PotionColor.Purple => (_purpleSoupColor, _purpleParticle),
            PotionColor.Red => (_redSoupColor, _redParticle),
            PotionColor.Pink or PotionColor.MixColor => (_pinkSoupColor, _pinkParticle),
            _ => (_currentSoupColor, _currentParticles),
        };
    }

    /// <summary>Changes the soup from blue to yellow to pink to blue.</summary>
    public void MixColorSoup()
    {
        _currentParticles?.Stop();
        if (_currentSoupColor == _blueSoupColor)
            (_currentSoupColor, _currentParticles) = (_yellowSoupColor, _yellowParticle);
        else if (_currentSoupColor == _yellowSoupColor)
            (_currentSoupColor, _currentParticles) = (_pinkSoupColor, _pinkParticle);
        else if (_currentSoupColor == _pinkSoupColor)
            (_currentSoupColor, _currentParticles) = (_blueSoupColor, _blueParticle);
        if (_collectedFruitsCount > 1)
            _currentParticles?.Play();
        TweenSoupColor(_currentSoupColor.WithAlpha(_soupColorAlpha));
    }

    private void ColorSoup()
    {
        if (_soupColorAlpha == 1)
            return;
        var boils = _collectedFruitsCount > 1;
        _soupColorAlpha = boils ? 1 : 0.5f;
        if (_isMixColor)
        {
            CancelDelays(MixColorSoup);
            MixColorSoup();
            Delay(MixColorSoup, _changeSoupMixColorTime, _changeSoupMixColorTime);
        }
        else
        {
            TweenSoupColor(_currentSoupColor.WithAlpha(_soupColorAlpha));
            if (boils)
                _currentParticles?.Play();
        }
        if (boils)
            Boiling.Raise();
    }

    private void SpoilSoup()
    {
        Boiling.Raise();
        CancelDelays(MixColorSoup);
        TweenSoupColor(badSoupColor);
        _currentParticles?.Stop();
        _wrongParticles.Active = true;
    }

    private void ClearSoup()
    {
        StopBoiling.Raise();
        CancelDelays(MixColorSoup);
        _isMixColor = false;
        _wrongParticles.Active = false;
        _currentParticles?.Stop();
        _currentSoupColor = startSoupColor;
        _soupColorAlpha = 0;
        TweenSoupColor(startSoupColor.WithAlpha(1));
    }

    private void TweenSoupColor(Color color)
    {
        Tweens.Kill(_soupSprite);
        _soupSprite.ColorTo(color, TintSeconds).Ease(Ease.Linear);
    }
}
