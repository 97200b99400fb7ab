namespace Playhouse.Games.Boats;

/// <summary>Gives the water on its object the colors of each time of the day.</summary>
internal sealed class DayNightWater : DayNightVisual
{
    internal required Look _morning;
    internal required Look _day;
    internal required Look _night;

    private WaterSurface Water => field ??= Get<WaterSurface>()!;

    private protected override void Show(DayNightBlend blend)
    {
        Water.Color = blend.Of(_morning.Surface, _day.Surface, _night.Surface);
        Water.DeepColor = blend.Of(_morning.Deep, _day.Deep, _night.Deep);
        Water.LineColor = blend.Of(_morning.Line, _day.Line, _night.Line);
    }

    internal sealed record Look(Color Surface, Color Deep, Color Line);
}
