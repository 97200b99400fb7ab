/*
 * Writes the colors, and then how many they are, to the material that its asset holds.
 */
namespace Playhouse.Gameplay;

/// <summary>Gives a material its row of colors.</summary>
public sealed class MaterialColorArraySetter : Component, IValueSetter<Color[]>
{
    internal MaterialColorArrayData _colorArrayData = null!;

    public void SetValue(Color[] value)
    {
        var data = _colorArrayData;
        // With a size of 16, 3 colors pass and set the count to 3, while 17 throw before the
        // material changes.
        if (value.Length > data.MaterialArrayDefaultSize)
            throw new ArgumentException($"{data.ColorArrayName} takes {data.MaterialArrayDefaultSize} colors, not {value.Length}");
        data.Material.SetColors(data.ColorArrayName, value);
        data.Material.SetNumber(data.ColorArrayCountName, value.Length);
    }
}
