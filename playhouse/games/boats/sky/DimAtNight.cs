namespace Playhouse.Games.Boats;

/// <summary>Makes a pale picture more transparent at night, when it would shine.</summary>
internal sealed class DimAtNight : DayFollower
{
    internal required Renderer _picture;

    /// <summary>At night.</summary>
    internal float _alpha = 0.4f;

    private protected override void Show(DayMix mix) => _picture.Color = _picture.Color.WithAlpha(mix.Of(1, 1, _alpha));
}
