namespace Playhouse.Games.Boats;

/// <summary>Something pale that would shine in the dark: at night only a part of it is seen.</summary>
internal sealed class DimAtNight : DayFollower
{
    internal required Renderer _picture;
    internal float _alpha = 0.4f;

    private protected override void Show(DayMix mix) => _picture.Color = _picture.Color.WithAlpha(mix.Of(1, 1, _alpha));
}
