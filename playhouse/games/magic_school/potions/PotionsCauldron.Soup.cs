namespace Playhouse.Games.MagicSchool;

/// <summary>The color and the bubbles of the soup.</summary>
public sealed partial class PotionsCauldron
{
    private const float TintSeconds = 1;

    internal SpriteRenderer _soupSprite = null!;

    /// <summary>Seconds for which a potion of several colors keeps each.</summary>
    internal float _changeSoupMixColorTime = 3;

    internal Color startSoupColor;
    internal Color badSoupColor;

    /// <summary>The soup of each potion, but of the mixed one.</summary>
    internal Dictionary<PotionColor, (Color Color, ParticleEmitter? Particles)> _soups = [];

    internal SceneObject _wrongParticles = null!;

    private PotionColor _currentSoup;
    private Color _currentSoupColor;
    private ParticleEmitter? _currentParticles;
    private bool _isMixColor;

    /// <summary>The alpha of the soup's color: half after the first right fruit, whole after the second.</summary>
    private float _soupColorAlpha;

    /// <summary>A mixed potion begins as the pink one.</summary>
    public void GetPotionColor(PotionColor color, bool isMix)
    {
        _isMixColor = isMix;
        TakeSoup(color == PotionColor.MixColor ? PotionColor.Pink : color);
    }

    /// <summary>Changes the soup from blue to yellow to pink to blue.</summary>
    public void MixColorSoup()
    {
        _currentParticles?.Stop();
        TakeSoup(_currentSoup switch
        {
            PotionColor.Blue => PotionColor.Yellow,
            PotionColor.Yellow => PotionColor.Pink,
            _ => PotionColor.Blue,
        });
        if (_collectedFruitsCount > 1)
            _currentParticles?.Play();
        TweenSoupColor(_currentSoupColor.WithAlpha(_soupColorAlpha));
    }

    /// <summary>A potion without a soup of its own leaves it as it is.</summary>
    private void TakeSoup(PotionColor color)
    {
        if (!_soups.TryGetValue(color, out var soup))
            return;
        _currentSoup = color;
        (_currentSoupColor, _currentParticles) = soup;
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
