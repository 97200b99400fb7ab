namespace Playhouse.Games.MagicSchool;

/// <summary>Sun or moon: it is up while its skies are seen, and waits behind the land for them to come back.</summary>
internal sealed class SunAndMoonRise : Component
{
    /// <summary>How far it sinks. Units are those of the picture, however far behind it stands.</summary>
    private const float WayDown = 9.5f;
    private const float SettingSeconds = 2.2f;
    private const float RisingSeconds = 2.8f;

    internal Predicate<SkyColorGradient> _isUpAt = null!;

    private float _height;
    private bool _isUp;
    private Sequence? _way;

    private float Low => _height - WayDown * Transform.Scale.Y;

    protected override void OnStart()
    {
        _height = Transform.LocalPosition.Y;
        _isUp = _isUpAt(FlightScenery.Dusk);
        if (!_isUp)
            Transform.LocalPosition = Transform.LocalPosition.WithY(Low);
        var flight = FlightEvents.instance!;
        flight.UpdateSkyColor.Add(Follow);
        flight.ResetGame.Add(() => Follow(FlightScenery.Dusk));
    }

    private void Follow(SkyColorGradient sky)
    {
        if (_isUpAt(sky) == _isUp)
            return;
        _isUp = !_isUp;
        _way?.Kill();
        // Whoever rises waits until the other one has set.
        _way = _isUp
            ? new Sequence().Interval(SettingSeconds).Append(Transform.MoveLocalYTo(_height, RisingSeconds).Ease(Ease.OutSine))
            : new Sequence().Append(Transform.MoveLocalYTo(Low, SettingSeconds).Ease(Ease.InSine));
    }
}
