namespace Playhouse.Games.Boats;

/// <summary>Makes a pale picture more transparent at night, when it would shine.</summary>
internal sealed class NightDimmer : DayNightVisual
{
    internal required Renderer _picture;

    /// <summary>The picture's opacity at night.</summary>
    internal float _alpha = 0.4f;

    private protected override void Show(DayNightBlend blend) => _picture.Color = _picture.Color.WithAlpha(blend.Of(1, 1, _alpha));
}
