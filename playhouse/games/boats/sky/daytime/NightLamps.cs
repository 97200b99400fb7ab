namespace Playhouse.Games.Boats;

/// <summary>Lights the lamps of all islands and coasts at night.</summary>
internal sealed class NightLamps : DayNightVisual
{
    /// <summary>Shared by all of them.</summary>
    internal required Material _light;

    private static readonly NameId _color = "_Color";

    private protected override void Show(DayNightBlend blend) => _light.SetColor(_color, Color.White.WithAlpha(blend.Night));
}
