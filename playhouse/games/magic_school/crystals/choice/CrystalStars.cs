namespace Playhouse.Games.MagicSchool;

/// <summary>Lets one star after the other twinkle.</summary>
public sealed class CrystalStars : Component
{
    internal Transform[] _stars = [];

    private int _lastStarIndex;

    protected override void OnStart()
    {
        foreach (var star in _stars)
            star.Scale = Vector3.Zero;
        Delay(ShowWithRandomTime, seconds: Chance.Range(2, 5), interval: Chance.Range(2, 5));
    }

    /// <summary>Never the same star twice, unless there is only one.</summary>
    public void ShowWithRandomTime()
    {
        if (_stars.Length == 0)
            return;
        if (_stars.Length > 1)
            _lastStarIndex = (_lastStarIndex + Chance.Range(1, _stars.Length)) % _stars.Length;
        var star = _stars[_lastStarIndex];
        new Sequence()
            .Append(star.ScaleTo(2.5f, 0.25f).Ease(Ease.Linear))
            .Append(star.ScaleTo(0, 0.5f).Ease(Ease.Linear))
            // A change of rooms ends all tweens.
            .OnKill(() => star.Scale = Vector3.Zero);
    }
}
