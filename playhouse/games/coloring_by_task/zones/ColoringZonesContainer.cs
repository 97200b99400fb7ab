using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Sits on a picture and writes on each of its zones what belongs to the value of its paint.</summary>
internal sealed class ColoringZonesContainer : Component, IColoringZonesContainer, IValueSetter<ColoringGameplayData>
{
    public List<IColoringZone> ColoringZones { get; set; } = [];

    public void SetValue(ColoringGameplayData value)
    {
        foreach (var zone in ColoringZones)
        {
            if (value.GetPaintButtonDataById(zone.ZoneIdentifier.SelectedIdentifiers) is { } paint)
                Write(value.GetExerciseByValue(paint.PaintColorButtonValue), zone);
            else
                Log.Error($"Cant find button data in {zone}");
        }
    }

    private static void Write(string text, IColoringZone zone)
    {
        zone.OnValueSet();
        zone.ZoneExerciseText.Transform.Position = zone.ZoneExerciseTransform.Position;
        zone.ZoneExerciseText.Text = text;
    }
}
